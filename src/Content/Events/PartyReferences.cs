/*
 * Checks each party season's schedule, leaderboard, mail, boards and first cards. The schedule is
 * looked up in the fair-fight schedule table by the season's ID, so a season needs at least one
 * row there with that ID as its main event.
 */
namespace ZarnGame.Content;

internal sealed class PartyReferences : IContentReferences
{
    public void Check(ReferenceChecker check) => check.Each<MultiFFA_MainExcelEntity>(season =>
    {
        check.Value<PvPFairFightScheduleExcelEntity>(static hours => $"{hours.mainEventExcelID}", $"{season.ID}");
        check.Row<GeneralLeaderBoardExcelEntity>(season.generalLeaderboardExcelID);
        check.Row<MailTemplateExcelEntity>(season.ticketToDiamondMailID);
        check.Rows<ArenaSettingExcelEntity>(season.randomMapIDList);
        check.Require(season.firstDeck.Count > 0, "the first deck needs a hero");
        // Every login gives them out, each at its lowest level.
        foreach (var card in season.GetAllFirstCards()) check.Value<CardLevelExcelEntity>(static level => $"{level.cardID}", $"{card}");
    });
}
