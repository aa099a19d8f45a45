using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The occurrences of the fair fight. One is made when somebody first asks while it runs.</summary>
public sealed class FairFightEvents : RecordTable<int, PvPFairFightEventMainDBEntity>, ILoginHook
{
    public FairFightEvents() : base("fair_fight_events") => Index("start", static occurrence => occurrence.startTime);

    protected override bool KeepsDates => true;

    /// <summary>For reading only; <c>null</c> between two occurrences.</summary>
    public PvPFairFightEventMainDBEntity? Current()
    {
        foreach (var row in PvPFairFightEventExcelManager.Instance.GetList())
        {
            if (!row.GetCurrentOperatingEvent(Now, out var start, out var battleEnd, out var eventEnd)) continue;
            if (PeekAll($"WHERE start = {start}").Find(known => known.singleBattleId == row.id) is { } known) return known;

            var occurrence = new PvPFairFightEventMainDBEntity(row.id, start, battleEnd, eventEnd) { key = NextKey() };
            return Put(occurrence.key, occurrence);
        }
        return null;
    }

    /// <summary>Gives the account the current occurrence, which the shared operations check against.</summary>
    public PvPFairFightEventMainDBEntity? Refresh(Account account) => account.Data.currentPvPFairFightEvent = Serializer.DeepClone(Current());

    public void OnLoggedIn(Account account)
    {
        Refresh(account);
        account.Data.intervalPaymentManager = account.Data.intervalPaymentManager?.ValidAt(Now);
        while (Get<FairFightBoard>().SettleNext(account) != null) { }
    }
}
