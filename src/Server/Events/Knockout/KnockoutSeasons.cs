using System.Collections;
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The runs that somebody has signed up for or looked at. A run is removed when it is over.</summary>
public sealed class KnockoutSeasons() : RecordTable<int, KnockoutSeason>("knockout_seasons"), IPlayerDataHook, IReplayKeeper
{
    public IEnumerable<int> ListedReplays => PeekAll($"").SelectMany(static season => season.Games.Values).Select(static game => game.battleRecordKey);

    protected override bool KeepsDates => true;

    /// <summary>The current or next run, brought up to date and free to be changed; <c>null</c> if none is left.</summary>
    public KnockoutSeason? Current()
    {
        if (KnockoutSeason.At(Now) is not { } blank) return null;

        var season = Find(blank.Key) ?? Put(blank.Key, blank);
        Get<KnockoutReferee>().Advance(season);
        return season;
    }

    /// <summary>What has to be made before the current run can be shown: its draw, if that is due. Then its players' accounts are read.</summary>
    public Preparation? MissingToShow()
    {
        if (KnockoutSeason.At(Now) is not { } blank) return null;

        var season = Peek(blank.Key) ?? blank;
        return Get<KnockoutReferee>().IsDrawDue(season)
            ? Get<KnockoutReferee>().MissingEntrants(season) ?? Preparation.OnLoop($"draw of cup {season.Key}", Draw())
            : Accounts.MissingInMemory([.. season.Bracket.participateTable.Values.Select(static slot => slot.playerKey)]);
    }

    /// <summary>What has to be made before a match can be shown: first the run, then what <paramref name="missing"/> finds.</summary>
    public Preparation? MissingForFight(int seasonKey, int tier, int gameIndex, Func<KnockoutSeason, KnockoutFightDBEntity, Preparation?> missing) =>
        MissingToShow() ?? (Current(seasonKey) is { } season && season.Bracket.getFight(tier, gameIndex) is { } fight ? missing(season, fight) : null);

    /// <summary>Like <see cref="Current()"/>; <c>null</c> if that run has another key.</summary>
    public KnockoutSeason? Current(int key) => KnockoutSeason.At(Now)?.Key == key ? Current() : null;

    public void AddToPlayerData(Account account, PlayerData view)
    {
        if (KnockoutSeason.At(Now) is { } blank) view.knockoutData = ViewOf(Peek(blank.Key) ?? blank, account);
    }

    /// <summary>A copy of the run as one player's client holds it.</summary>
    public KnockoutForClientData ViewOf(KnockoutSeason season, Account account)
    {
        var copy = Serializer.DeepClone(season);
        copy.MarkPhase(Now);
        var view = new KnockoutForClientData
        {
            seasonData = copy.Main,
            timeRuleList = copy.Bracket.timeRuleList,
            participateTable = copy.Bracket.participateTable,
            fightTable = copy.Bracket.fightTable,
            fairFightData = FairFightRankOf(account),
            playerSignUpData = copy.Signs.GetValueOrDefault(account.Key) ?? NewSign(copy, account),
            fightNotifyList = copy.Notices.FindAll(notice => notice.playerKey == account.Key),
        };
        if (view.fairFightData is { } qualification && account.Data.currentPvPFairFightEvent is { } fairFight)
        {
            copy.Main.connectFairFightEventKey = qualification.eventkey;
            copy.Main.connectFairFightEventID = fairFight.singleBattleId;
        }
        foreach (var slot in view.participateTable.Values) slot.smallData = Accounts.SmallDataOf(slot.playerKey);
        if (view.getMaxFight()?.GetWinnerKey() is { } champion) AddChampion(view, copy, champion);
        return view;
    }

    private IEnumerable Draw()
    {
        Current();
        yield return null;
    }

    /// <returns><c>null</c> if the rule doesn't admit the player.</returns>
    private static KnockoutSignDBEntity? NewSign(KnockoutSeason season, Account account)
    {
        var (rule, sign) = (season.Row.GetRuleExcel()!, new KnockoutSignDBEntity(season.Main, account.Player));
        if (rule.SignableRule == EKnockoutSignRule.SomePlayers) return sign;

        sign.playerOrder = FairFightRankOf(account)?.rank ?? int.MaxValue;
        return sign.playerOrder <= rule.SignablePlayerParam ? sign : null;
    }

    private static PvPFairFightPlayerLeaderboardDBEntity? FairFightRankOf(Account account) =>
        account.Data.playerPvPFairFightleaderboardData?.Values.SelectMany(static records => records)
            .Where(static record => record is { leaderboardTarget: ELeaderBoardTarget.TotalWinCount, rank: > 0 }).MaxBy(static record => record.eventkey);

    /// <summary>Adds the deck of the champion's last battle, if they have fought one.</summary>
    private void AddChampion(KnockoutForClientData view, KnockoutSeason season, string champion)
    {
        if (view.GetAllFights().FindLast(fight => fight.isPlayerInThisFight(champion) && season.Games.ContainsKey(fight.key)) is not { } last) return;

        var cards = CardsOf(champion, Get<ReplayTable>().Peek(season.Games[last.key].battleRecordKey));
        view.lastChampionFight = last;
        view.championCharacterCard = cards.Find(static card => card.recordType == EBattleRecordCardType.Character);
        view.championCards = [.. cards.Where(static card => card.recordType == EBattleRecordCardType.Deck).OrderBy(static card => card.cardIndex)];
    }

    /// <param name="replay">Without one, a computer account has fought with its only deck.</param>
    private List<BattleRecordCardDBEntity> CardsOf(string playerKey, SimpleBattleReplay? replay)
    {
        if (replay != null) return [.. replay.cards.Where(card => replay.players[card.recordPlayerIndex].playerAccountId == playerKey)];
        if (Accounts.Peek(playerKey) is not { IsComputer: true, Data: var data }) return [];

        var deck = data.playerDeck!.Values.First();
        var cards = deck.GetCardsList().Select(slot => Card(EBattleRecordCardType.Deck, slot.CardId));
        return [Card(EBattleRecordCardType.Character, deck.CharacterCardId), .. cards];

        BattleRecordCardDBEntity Card(EBattleRecordCardType type, int id) =>
            new() { recordType = type, cardId = id, cardLevel = KnockoutCards.LevelOf(id, data.playerCard![id].CardLevel) };
    }
}
