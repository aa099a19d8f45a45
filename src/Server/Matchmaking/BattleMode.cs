namespace ZarnGame.Server;

/// <summary>
/// How the server hosts one game mode: who may start it, who is seated, and on which board. A mode without a subclass is refused. The
/// defaults describe an unrated duel against whoever is searching, or else a computer account.
/// </summary>
public abstract class BattleMode(EGameMode gameMode) : ServerService
{
    public EGameMode GameMode { get; } = gameMode;

    public virtual int SeatCount => 2;

    /// <summary>Teams take the seats in turn. By default everybody fights alone.</summary>
    public virtual int TeamCount => SeatCount;

    /// <summary>Selects the boards, the search window and the rating factors.</summary>
    public virtual EArenaType Ladder => EArenaType.Standard;

    /// <summary>The flag of the conclusion's rating item; <c>null</c> if the mode is unrated.</summary>
    public virtual EBattleConclusionParam? RatingFlag => null;

    /// <summary>Whether a winner gets the next chest of their cycle.</summary>
    public virtual bool GivesChest => RatingFlag == EBattleConclusionParam.ELO_Normal;

    /// <summary>Whether the battle counts in the player's numbers of battles and wins.</summary>
    public virtual bool CountsResult => true;

    /// <summary>False if the player always fights the computer. The client then shows only a blocking bar, so the room is made at once.</summary>
    public virtual bool SearchesPeople => true;

    /// <summary>False to wait for people however long it takes.</summary>
    public virtual bool ComputerFillsSeats => true;

    /// <summary>In scripted fights the player's client thinks for the <c>isAI</c> seats and sends their inputs.</summary>
    public virtual bool ClientPlaysOpponents => false;

    /// <summary>Whether the players have agreed on the battle in a waiting room.</summary>
    public virtual bool StartsInWaitingRoom => false;

    /// <summary>Whether anybody may watch, not only the players' friends and union.</summary>
    public virtual bool IsPublic => false;

    /// <summary>The mode's checks and fees. It runs in the request's transaction, so a refusal undoes what it took.</summary>
    public virtual GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender) =>
        CheckDeck(sender.Data, request.mmInputData!.usingDeckKey, EDeckType.Normal);

    /// <summary>What must still hold when the room opens, some seconds after <see cref="Admit"/>. A refusal ends the player's search.</summary>
    public virtual GameOPResultCode CheckBeforeOpening(Participant player) => GameOPResultCode.Success;

    /// <summary>The rating that counts in this mode.</summary>
    public virtual int RatingOf(PlayerData data) => data.playerDBEntity!.ELO;

    /// <summary>The queue entry of a person, or of a computer account.</summary>
    public virtual ZezMM_MatchingData MakeEntry(Account account, int deckKey, List<string> otherParams)
    {
        var entry = new ZezMM_MatchingData(new ZezMM_PlayerInputData(account.Data, GameMode, deckKey, otherParams)) { otherParams = otherParams };
        entry.playerInfo.unionName = Accounts.SmallDataOf(account.Key)?.unionDBEntity?.Name ?? "";
        entry.eloValue = entry.playerInfo.elo = entry.playerInfo.afterELO = RatingOf(account.Data);
        return entry;
    }

    /// <summary>Whether two searching people may share a room. The queue asks for both orders.</summary>
    public virtual bool Accepts(ZezMM_MatchingData searcher, ZezMM_MatchingData other) =>
        other.eloValue >= searcher.currentMinELO && other.eloValue <= searcher.currentMaxELO
        && searcher.blockPlayerList?.Contains(other.playerInfo.playerAccountId) != true;

    /// <summary>For modes in which <see cref="ComputerFillsSeats"/> depends on who is searching.</summary>
    public virtual bool FillsSeatsFor(Participant searcher) => ComputerFillsSeats;

    /// <summary>An opponent for the next free seat. The first of <paramref name="seated"/> is the person who has waited longest.</summary>
    public virtual Participant MakeOpponent(IReadOnlyList<Participant> seated) => Get<ComputerPlayers>().PickOpponent(this, seated);

    /// <summary>Sets the order of the seats, and whatever the setting needs beyond its players: the board, a start rule, an event's record.</summary>
    public virtual void Arrange(BattleSetting setting, List<Participant> participants)
    {
        var arena = ArenaOf(participants);
        var maps = GameMode.GetExcel()?.mapIds is { Count: > 0 } own && Ladder == EArenaType.Standard ? own : arena.mapIds;
        DrawBoardAndSeats(setting, participants, maps);
    }

    /// <summary>The events that bring a player the conclusion, which the server has already applied.</summary>
    public virtual List<EventBase> Announce(Conclusion conclusion) => [new FinishBattleEvent(conclusion.Items)];

    /// <summary>A room of this mode has been made. It isn't called again after a restart.</summary>
    public virtual void OnOpened(BattleRoom room) { }

    /// <summary>A room of this mode is being closed without a result.</summary>
    public virtual void OnAbandoned(BattleRoom room) { }

    /// <summary>Gives a player back what the battle has cost, because the room is closed without a result.</summary>
    /// <param name="notice">Tells the player's client.</param>
    public virtual void ReturnFee(BattleRoom room, RoomSeat seat, RoomClosedEvent notice) { }

    /// <summary>A person enters their room, for the first time or after they were away.</summary>
    public virtual void OnEntered(BattleRoom room, string playerKey) { }

    /// <summary>The ladder's row for a rating; its lowest level for a rating outside the ladder.</summary>
    public ArenaExcelEntity ArenaOf(int elo)
    {
        var arenas = ArenaExcelManager.Instance;
        return arenas.GetDataByELO(Math.Max(0, elo), Ladder) ?? arenas.GetDataByLv(arenas.GetMinLv(Ladder), Ladder)!;
    }

    /// <summary>The row for the average rating of the people.</summary>
    protected ArenaExcelEntity ArenaOf(List<Participant> participants) =>
        ArenaOf((int)participants.Where(static seat => seat.IsPerson).DefaultIfEmpty(participants[0]).Average(static seat => seat.Entry.eloValue));

    public static bool IsNameSeated(string? name, IReadOnlyList<Participant> seated) =>
        seated.Any(seat => string.Equals(seat.Entry.playerInfo.playerAccountName, name, StringComparison.OrdinalIgnoreCase));

    protected static void DrawBoardAndSeats(BattleSetting setting, List<Participant> participants, List<int> boards)
    {
        setting.overrideMapID = RandomGenerator.GetRandomOneElementFromList(boards);
        RandomGenerator.GetRandomSortList(participants);
        ArenaSettingExcelManager.Instance.GetDataByID(setting.overrideMapID)!.GiveSeatMana(participants.Select(static seat => seat.Entry.playerInfo));
    }

    /// <param name="type"><c>null</c> allows any type.</param>
    protected static GameOPResultCode CheckDeck(PlayerData data, int deckKey, EDeckType? type)
    {
        var result = data.CheckDeckIsViable(deckKey);
        if (!result.IsGeneralSuccsess()) return result;
        var deck = data.playerDeck![deckKey];
        if (type != null && deck.deckType != type) return GameOPResultCode.ErrorDeckType;
        if (!deck.CheckCardCountValid(data)) return GameOPResultCode.NotEnoughCardError;
        var hasBannedCard = BaseCardExcelManager.Instance.GetList().Exists(card => card.banThisCard && deck.CheckDeckHasSpecificCard(card.id));
        return hasBannedCard ? GameOPResultCode.DeckCardNoData : GameOPResultCode.Success;
    }

    /// <summary>An <c>isAI</c> opponent from the personality table, rated near the first player and not seated yet.</summary>
    protected Participant MakePersonality(IReadOnlyList<Participant> seated)
    {
        const int Choices = 4;
        var player = seated[0].Entry;
        var row = RandomGenerator.GetRandomOneElementFromList([.. AI_PersonalityExcelManager.Instance.GetList()
            .Where(row => row.isOpen && !seated.Any(seat => seat.PersonalityId == row.personalityID))
            .OrderBy(row => Math.Abs(row.AI_ELO - player.eloValue)).Take(Choices)])!;
        var entry = new ZezMM_MatchingData(row, player, Ladder) { eloValue = row.AI_ELO };
        entry.playerInfo.aiCardUsageLimit = EAICardUsageLimit.Rank4;
        if (IsNameSeated(entry.playerInfo.playerAccountName, seated))
            entry.playerInfo.playerAccountName = AINameGenerator.Instance.GetRandomName(name => IsNameSeated(name, seated));
        return new Participant(entry, PersonalityId: row.personalityID);
    }
}
