namespace Morvia.Game.EntityData;

/// <summary>The archive of a player's party collection at the end of a season.</summary>
public class FFALog_MainDBEntity
{
    public int key { get; set; }
    public int seasonKey { get; set; }
    public string playerkey { get; set; } = "";
    public DateTime archiveTime { get; set; }
}
