/*
 * Clears the members' daily points in each union that has earned some today, and announces the
 * change to it.
 */
namespace ZarnGame.Server;

/// <summary>At midnight everybody may earn their daily donation points again.</summary>
internal sealed class DonationDay() : DailyJob(TimeSpan.Zero)
{
    public override void Settle(DateTime due)
    {
        foreach (var union in Get<UnionTable>().FindAll($"WHERE points_today > 0"))
        {
            foreach (var member in union.Members) member.DonationPointAcquiredDaily = 0;
            // The due time is stored, so a late run still notes midnight.
            union.Settings.LastRefreshDonationTime = due;
            Get<Unions>().Announce(union, UnionEventType.DonateCard);
        }
    }
}
