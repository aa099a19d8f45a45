using System.Collections;
using System.Runtime.CompilerServices;

namespace ZarnGame.Server;

/// <summary>Who stands on the general boards: the people who have unlocked them, and all computer accounts.</summary>
internal sealed class Contestants : ServerService, IAccountColumns
{
    private const string ConstraintId = "leaderboard";
    private const string GrownOnCounter = "leaderboards/computers-grown-on";
    private const string GrownCounter = "leaderboards/computers-grown";
    private const int DaysPerMedal = 20;
    private const int MostPieces = 999;

    private static string ColumnOf(GeneralLeaderBoardExcelEntity board) => $"board_{board.id}";

    private int GrownToday =>
        Get<CounterTable>() is var counters && counters.ValueOf(GrownOnCounter) == Now.Date.Ticks ? (int)(counters.ValueOf(GrownCounter) ?? 0) : 0;

    public static bool Includes(Account account) => account.IsComputer
        || SystemConstraintExcelManager.Instance.GetDataByID(ConstraintId)?.CheckIfPlayerQualified(account.Data, out _, out _) != false;

    public IEnumerable<(string Name, Func<Account, object?> ValueOf)> AccountColumns =>
        from board in GeneralLeaderBoardExcelManager.Instance.GetList()
        let kind = Get<GeneralBoards>().KindOf(board)
        where kind != null
        select (ColumnOf(board), new Func<Account, object?>(account => Includes(account) ? kind.StandingOf(board, account) : null));

    /// <summary>The accounts that can have a rank on the board, and some that share the last one. For reading only.</summary>
    public List<Account> BestOn(GeneralLeaderBoardExcelEntity board) => KeysOfBestOn(board).ConvertAll(key => Accounts.Peek(key)!);

    public List<string> KeysOfBestOn(GeneralLeaderBoardExcelEntity board)
    {
        GrowComputers();
        var column = ColumnOf(board);
        var cap = GeneralBoards.CapOf(board);
        return Accounts.Keys(FormattableStringFactory.Create(
            $"WHERE [{column}] IS NOT NULL ORDER BY [{column}] DESC, key LIMIT {{0}}", Math.Min(2L * cap, int.MaxValue)));
    }

    /// <summary>Whether any person has been in the game since the time.</summary>
    public bool HasSeenAnybody(DateTime time) =>
        Server.Presence.OnlineKeys.Count > 0 || Accounts.Keys($"WHERE last_seen >= {time} AND is_computer = {false} LIMIT 1").Count > 0;

    /// <summary>Whether this is a person who can stand on the boards and has been in the game since the time.</summary>
    public bool HasSeen(Account account, DateTime time) =>
        !account.IsComputer && Includes(account) && (account.Player.lastLoginOrLogoutTime >= time || Server.Presence.IsOnline(account.Key));

    /// <summary>Once a day, gives the computer accounts the medals and hero pieces that fit their strength and age.</summary>
    public void GrowComputers()
    {
        while (GrowNextComputer())
        {
        }
    }

    /// <summary>Does the same as <see cref="GrowComputers"/>; <c>null</c> if all have grown today.</summary>
    public Preparation? Missing() => GrownToday < ComputerProfile.Count ? Preparation.OnLoop("growth of computer accounts", GrowInPieces()) : null;

    /// <summary>One account's share of <see cref="GrowComputers"/>.</summary>
    /// <returns>False if all have grown today.</returns>
    public bool GrowNextComputer()
    {
        var (counters, computers) = (Get<CounterTable>(), Get<ComputerPlayers>());
        var grown = GrownToday;
        if (grown >= ComputerProfile.Count) return false;
        counters.Set(GrownOnCounter, Now.Date.Ticks);
        counters.Set(GrownCounter, grown + 1);

        var profile = computers.Profiles[grown];
        var (account, random) = (computers.AccountOf(profile), profile.NewRandom());
        var days = Math.Max(0, (Now.Date - account.Player.registerTime.Date).Days);
        GiveMedals(account, profile, random, days);
        foreach (var board in GeneralLeaderBoardExcelManager.Instance.GetExcelByLeaderboardType(EGeneralLeaderBoardType.CardLevelAndFragment))
            GrowCard(account, int.Parse(board.param1), random, days);
        return true;
    }

    private IEnumerable GrowInPieces()
    {
        foreach (var pause in Get<ComputerPlayers>().MakeReady(Get<ComputerPlayers>().Profiles)) yield return pause;
        while (GrowNextComputer()) yield return null;
    }

    /// <summary>The strongest start with half of the lasting medals, and none ever has them all: a person can reach the top.</summary>
    private void GiveMedals(Account account, ComputerProfile profile, SeededRandom random, int days)
    {
        var medals = MedalExcelManager.Instance.GetAllEnableMedal().FindAll(static medal => medal.IsForever);
        var share = medals.Count * profile.Number / (2 * ComputerProfile.Count);
        var count = Math.Min(share + 1 + random.Next(2) + Math.Min(days / DaysPerMedal, share / 2), medals.Count - 1);
        foreach (var medal in medals.OrderBy(static medal => medal.MedalRarity).Take(count))
            account.Data.playerMedals.TryAdd(medal.MedalID, [new() { PlayerKey = account.Key, MedalID = medal.MedalID, StartTime = Now, Count = 1 }]);
    }

    private void GrowCard(Account account, int cardId, SeededRandom random, int days)
    {
        var (cards, levels) = (account.Data.playerCard!, CardLevelExcelManager.Instance);
        int ownHero = account.Data.GetFirstDeckByType(EDeckType.Normal).CharacterCardId, lag = random.Next(3);
        if (cardId != ownHero)
        {
            // The hero of its deck keeps the level that its battles are balanced for; the others trail it.
            int lowest = levels.GetDataBy_CardID_WithLeastLevel(cardId)!.cardLevel, highest = levels.GetDataBy_CardID_WithMaxLevel(cardId)!.cardLevel;
            cards.TryAdd(cardId, new CardDBEntity { PlayerKey = account.Key, CardID = cardId, UnlockTime = Now });
            cards[cardId].CardLevel = Math.Clamp(cards[ownHero].CardLevel - lag, lowest, highest);
        }
        var pieces = GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD + random.Next(60) + days * (1 + random.Next(3)) / 2;
        cards[cardId].CardPiece = Math.Min(pieces, MostPieces);
    }
}
