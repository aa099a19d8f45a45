using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The seasons of the party event. Whenever none runs, a new one begins on the last Monday. A player moves on to the running season when their
/// client next loads them: their party collection is archived, and they begin again with the starter cards and a rating of 0.
/// </summary>
public sealed class PartySeasons : ServerService, ILoginHook, ILoadHook
{
    private const int SeasonDays = 28;
    private const int BattleDays = 26;

    /// <summary>Created on first use; <c>null</c> if the tables have no party event.</summary>
    public MultiFFA_MainDBEntity? Current()
    {
        var seasons = Get<Seasons>();
        if (seasons.PeekAll($"ORDER BY key DESC LIMIT 1") is [var last] && Now <= last.finishEventTime) return last;
        if (MultiFFA_MainExcelManager.Instance.GetList() is not { Count: > 0 } rows) return null;
        var key = seasons.NextKey();
        var monday = Now.Date.AddDays(-((int)Now.DayOfWeek + 6) % 7);
        return seasons.Put(key, new(rows[key % rows.Count], monday, monday.AddDays(BattleDays), monday.AddDays(SeasonDays)) { key = key });
    }

    public void OnLoggedIn(Account account) => OnLoading(account);

    public void OnLoading(Account account)
    {
        if (Current() is not { } season || account.Data.ffaMainData?.key == season.key) return;
        Leave(account);
        account.Data.ffaMainData = new(season.GetExcel()!, season.startTime, season.finishBattleTime, season.finishEventTime) { key = season.key };
        account.Data.ffaPlayerData = new() { mainkey = season.key, playerKey = account.Key, IsActiveRound = true, createTimeRoundTime = Now };
        account.Data.ffaPlayerData.SetRating(0);
        GiveStarterCards(account);
    }

    public void GiveStarterCards(Account account)
    {
        if (account.Data.ffaMainData?.GetExcel() is not { } row) return;
        PartyCollection.Give(account, row.GetAllFirstCards(), Now);
        PartyCollection.StoreDeck(account, row.firstDeck);
    }

    private void Leave(Account account)
    {
        var data = account.Data;
        var (cards, decks) = PartyCollection.TakeAll(data);
        if (data is not { ffaMainData: { key: > 0 } season, ffaPlayerData: { } record }) return;
        var archives = Get<Archives>();
        archives.Put(archives.NextKey(), new Archive { Record = record, Time = Now, Cards = cards, Decks = decks });
        if (season.GetGivebackDiamondAmount(record) is > 0 and int diamonds && season.GetExcel()?.GetTicketToDiamondMail() is { } template)
            Get<PostOffice>().Send(account.Key, template.id, [new() { rewardType = RewardType.diamond, rewardAmount = diamonds }]);
    }

    private sealed class Seasons() : RecordTable<int, MultiFFA_MainDBEntity>("party_seasons");

    private sealed class Archives() : RecordTable<int, Archive>("party_archives");

    /// <summary>What a player had at the end of a season.</summary>
    [ProtoContract]
    private sealed class Archive
    {
        [ProtoMember(1)] public MultiFFA_PlayerDBEntity? Record { get; set; }
        [ProtoMember(2)] public DateTime Time { get; set; }
        [ProtoMember(3)] public List<CardDBEntity> Cards { get; set; } = [];
        [ProtoMember(4)] public List<DeckDBEntity> Decks { get; set; } = [];
    }
}
