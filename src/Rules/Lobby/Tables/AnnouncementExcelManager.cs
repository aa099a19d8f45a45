namespace Morvia.Game.Entity;

public sealed class AnnouncementExcelManager : ExcelManager<AnnouncementExcelManager, AnnouncementExcelEntity, string>
{
    /// <summary>What is announced at that time, the highest sequence first.</summary>
    public List<AnnouncementExcelEntity> GetOngoingAnnouncementList(DateTime time) =>
        [.. GetList()
            .Where(row => row.startTime <= time && time <= row.endTime && row.title.Length > 0)
            .OrderByDescending(row => row.sequence)];
}
