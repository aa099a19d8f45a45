namespace ZarnGame;

/// <summary>How much a player may donate.</summary>
/// <param name="Level">The level that selects the rows of the donation tables.</param>
/// <param name="MoreCards">A privilege's addition to the cards per request.</param>
/// <param name="MorePoints">A privilege's addition to the daily points.</param>
public readonly record struct DonationLimits(int Level, int MoreCards = 0, int MorePoints = 0)
{
    public int DailyPoints => UnionDonationPointExcelManager.Instance.GetDonatePointLimit(Level) + MorePoints;

    public static DonationLimits WithoutPrivilege(PlayerData playerData) =>
        new(UnionDonationPointExcelManager.Instance.GetDonationRelatedLevel(playerData.playerDBEntity!));

    public static DonationLimits Of(PlayerData playerData)
    {
        var (limits, privilege) = (WithoutPrivilege(playerData), new Subscription_DailyDonateLimitIncreaseGOP());
        return privilege.check(playerData).IsGeneralSuccsess() ? new(limits.Level, privilege.singleRecordIncease, privilege.donatePointIncrease) : limits;
    }

    public int CardsPerRequest(CardRarityType rarity) => rarity.DonateLimit(Level) + MoreCards;
}
