/*
 * Builds a battle setting with fake opponents, puts the local player into one of its seats and
 * starts a controller on it. The playable starts share one order: LeaveLobby clears the screens,
 * SitDown fills the player's seat, the mode's own changes follow, NamePlayers names everybody, and
 * StartLocalBattle leads through Begin to SetUpLocal and StartGame. Starts against an AI
 * personality call InitAIDataForLocalMode last, because it works on the inputs of the current
 * battleController. The demo battle goes to Begin directly, without leaving the lobby or seating
 * the player's deck.
 */
namespace ZarnGame.Client;

// Battles that this device decides alone.
public partial class BattleBridgeController
{
    /// <summary>
    /// Read anew at each use and never checked for null, so an account must be loaded before any
    /// start.
    /// </summary>
    private static PlayerDBEntity Account => Player.playerDBEntity!;

    /// <summary>Training against one who only walks.</summary>
    /// <param name="deckKey">A deck of the player's that may go into battle.</param>
    /// <param name="predetermineSide">The player's seat; -1 leaves it open.</param>
    public void Start1v1Battle_Local(int deckKey, int predetermineSide)
    {
        // Comes before the new controller is set up, because it ends the battle or demo that is
        // still there; called later, it would end the new one.
        LeaveLobby();
        // An open side of -1 becomes seat 0; the opponent gets 1 - seat.
        var seat = Math.Max(0, predetermineSide);
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, Account.ArenaLV, EArenaType.Standard);
        SitDown(setting, seat, deckKey);
        if (Player.playerSetting is { IsUsingHomeLandMap: true }) HomelandLayouts.Host(setting, [Player.GetPlayerHomeLand()]);
        var personality = AI_PersonalityExcelManager.Instance.GetDataByID(GetAIId())!;
        // Takes only the first card of the personality's deck, as the hero. Without a deck, or
        // with an empty one, the opponent stays as GetFakeData made it.
        if (AI_UsingDeckExcelManager.Instance.GetDeckData(personality.usingDeckID) is [var character, ..])
            setting.playerInfoList[1 - seat].SetFakeChar(character.CardID);
        NamePlayers(setting, seat);
        StartLocalBattle(new ClientLocalBattleController(), setting, seat);
    }

    /// <summary>The personality that a tester typed into the match-making panel, else the table's first.</summary>
    public static string GetAIId()
    {
        // The panel counts only if it is already loaded; nothing typed there leads to the first
        // row, so the table must not be empty.
        var typed = Screens.FindLoaded(nameof(DoubleNewMatchMakingPanel)) is DoubleNewMatchMakingPanel panel
            ? panel.TestArea.UIforAI.Personality
            : null;
        return (typed ?? AI_PersonalityExcelManager.Instance.GetList()[0]).personalityID;
    }

    /// <summary>Starts a local battle of two against two.</summary>
    public void Start2v2Battle_Local(int deckKey, int predetermineSide)
    {
        LeaveLobby();
        // Any negative side draws seat 0 or 1; a given side is used unchecked.
        var seat = predetermineSide < 0 ? RandomGenerator.nextInt(0, 2) : predetermineSide;
        var setting = BattleSetting.GetFakeData2v2(EBattleConnectionType.Local, Account.ArenaLV);
        SitDown(setting, seat, deckKey);
        NamePlayers(setting, seat);
        StartLocalBattle(new ClientLocalBattleController(), setting, seat);
    }

    /// <summary>Starts a local battle against an AI personality.</summary>
    /// <param name="fixDeck">null keeps the opponent's own deck.</param>
    public void Start1v1Battle_LocalAI(int deckKey, string personailyID, bool ignoreExcelLv, int arenaLv = -1, List<int>? fixDeck = null, int fixCharId = 0)
    {
        LeaveLobby();
        var seat = RandomGenerator.nextInt(0, 2);
        // The default of -1, and also 0, mean the account's own arena level.
        if (arenaLv < 1) arenaLv = Account.ArenaLV;
        var (setting, opponent) = BattleSetting.GetFakeAIData(arenaLv, personailyID, seat, ignoreExcelLv, Account.AICardUsageLimit);
        SitDown(setting, seat, deckKey);
        // The hero in fixCharId counts only together with a fixed deck.
        if (fixDeck != null)
        {
            setting.playerInfoList[1 - seat].SetFakeDeckData(fixDeck);
            setting.playerInfoList[1 - seat].SetFakeChar(fixCharId);
        }
        // Replaces the growth data of both players, unlike the tutorial's battle, which does so
        // only for the local one.
        foreach (var player in setting.playerInfoList) player.wrapperForGrowthLv = new();
        NamePlayers(setting, seat);
        StartLocalBattle(new ClientLocalAIBattleController(), setting, seat);
        InitAIDataForLocalMode(opponent);
    }

    /// <summary>Against the opponent of the solo event, under freshly drawn point rules.</summary>
    public void Start1v1Battle_LocalToDelete(int deckKey)
    {
        // Checked before LeaveLobby, so a missing row leaves the player in the lobby with nothing
        // changed.
        if (SingleBattleMainExcelManager.Instance.GetDataByID(GameDefinitions.Instance.SINGLE_BATTLE_V1_ID) is not { } row) return;
        LeaveLobby();
        SingleBattleMainDBEntity soloEvent = new(row);
        // Turn orders 0 and 1 are taken as the player's seat; another value, such as 2, draws one
        // of the two.
        var seat = (int)soloEvent.playersTurnOrder is var order and (0 or 1) ? order : RandomGenerator.nextInt(0, 2);
        var (setting, opponent) = BattleSetting.GetFakeAIData(Account.ArenaLV, soloEvent.enemyAIID, seat, ignoreExcelLv: false, Account.AICardUsageLimit);
        setting.nowSingleBattleEvent = soloEvent;
        SitDown(setting, seat, deckKey);
        // Both marks are set outright, after SitDown has filled the seat without touching them.
        setting.playerInfoList[seat].isAI = false;
        setting.playerInfoList[1 - seat].isAI = true;
        NamePlayers(setting, seat);
        StartLocalBattle(new ClientLocalAIBattleController(), setting, seat);
        InitAIDataForLocalMode(opponent);
    }

    /// <summary>The tutorial's free battle: the opponent has a fixed life, and the player only that of their hero.</summary>
    public void Start1v1Battle_TutorialAI(ClientLocalAIBattleController controller, int deckKey, string personailyID, bool ignoreExcelLv)
    {
        LeaveLobby();
        var seat = RandomGenerator.nextInt(0, 2);
        var (setting, opponent) = BattleSetting.GetFakeAIData(Account.ArenaLV, personailyID, seat, ignoreExcelLv, Account.AICardUsageLimit);
        SitDown(setting, seat, deckKey);
        var own = setting.playerInfoList[seat];
        var hero = own.playerDeck.CharacterCardId;
        setting.playerInfoList[1 - seat].forceMaxLife = GameDefinitions.Instance.TUTORIAL_OPPONENT_FORCE_LIFE;
        // The life of the hero at the level the player's card has. SitDown must have filled deck
        // and level table before, and the hero must be among the player's cards, or the lookup
        // throws.
        own.forceMaxLife = (int)CharCardLevelExcelManager.Instance.GetDataByIdLevel(hero, own.playerCardsLevelTable[hero])!.Life;
        own.wrapperForGrowthLv = new();
        NamePlayers(setting, seat);
        StartLocalBattle(controller, setting, seat);
        InitAIDataForLocalMode(opponent);
    }

    /// <summary>Everybody whom the computer plays plays like this one.</summary>
    public void InitAIDataForLocalMode(AIPlayerData aiData)
    {
        // Needs a battleController, so it follows StartLocalBattle. Seats with other kinds of
        // input are passed over.
        foreach (var seat in battleController!.playerInputs.Values.OfType<AIBattleInputBase>()) seat.InitDecisionMakerAndSetAI(aiData);
    }

    /// <summary>A battle that plays itself, and begins anew when it has ended.</summary>
    public void StartDemoBattle()
    {
        // A running demo goes on undisturbed, so repeated calls are harmless.
        if (battleController is ClientDemoBattleController) return;
        Begin(
            new ClientDemoBattleController { OnGameOverDelegate = RestartDemoBattle },
            BattleSetting.GetFakeData(EBattleConnectionType.Demo, Math.Max(1, Account.ArenaLV), EArenaType.Standard), localSeat: 0);
    }

    /// <param name="localSeat">The local player's seat; the opponents take the others.</param>
    public void StartLocalBattle(ClientLocalBattleController controller, BattleSetting setting, int localSeat) => Begin(controller, setting, localSeat);

    /// <summary>Gives the local player their account's name, if any, and names the others after their heroes.</summary>
    public static void NamePlayers(BattleSetting setting, int localSeat)
    {
        foreach (var (seat, info) in setting.playerInfoList.Index())
        {
            // Overwrites the name from SitDown. An account without a name gets its hero's, so the
            // decks must be in place by now.
            info.playerAccountName = seat == localSeat && Account.AccountName != ""
                ? Account.AccountName
                : BaseCardExcelManager.Instance.GetDataByID(info.playerDeck.CharacterCardId)!.cardName;
        }
    }

    private void RestartDemoBattle(BattleController controller, GameOverDA end)
    {
        // The old demo has to go first, because StartDemoBattle returns while a demo controller is
        // still set.
        EndDemoBattle();
        StartDemoBattle();
    }

    private void Begin(ClientBattleControllerBase controller, BattleSetting setting, int localSeat)
    {
        // The controller must be fully set up before StartGame; the AI starts hand over their
        // personality only after both.
        SetUpLocal(controller, setting, localSeat);
        controller.StartGame();
        if (GameDefinitions.Instance.GOLD_FINGER_IS_ON && controller.IS_PLAYABLE_BATTLE) Screens.ShowBar<GoldFinger>();
    }

    private void SetUpLocal(ClientBattleControllerBase controller, BattleSetting setting, int localSeat)
    {
        // The former controller goes before the new one is opened, so that the bridge holds one
        // battle at a time.
        DestroyBattleController();
        Open(controller);
        setting.initAsServer();
        controller.SetData(setting);
        // The swap below takes the local player's input to be at index 0 and moves it to
        // localSeat: for seat 1, the types at 0 and 1 change places, and for seat 0 nothing
        // changes. It has to happen before Init.
        controller.SetInputs(Account.PlayerKey);
        (controller.inputTypes[0], controller.inputTypes[localSeat]) = (controller.inputTypes[localSeat], controller.inputTypes[0]);
        controller.Init();
    }

    /// <summary>Seats the local player with their own deck and skins.</summary>
    internal static void SitDown(BattleSetting setting, int seat, int deckKey)
    {
        // Overwrites the mode and start rule that the setting came with, so a start that wants
        // others must set them after this call.
        setting.gameMode = EGameMode.Local;
        setting.startRule = new();
        var info = setting.playerInfoList[seat];
        info.playerAccountId = Account.PlayerKey;
        info.playerAccountName = Account.AccountName;
        // The battle gets a new deck entity made from the stored one. The key must exist, since
        // there is no fallback.
        info.playerDeck = new DeckDBEntity(Player.playerDeck![deckKey]);
        info.playerCardsLevelTable = Player.playerCard!.ToDictionary(static card => card.Key, static card => card.Value.CardLevel);
        info.elo = Account.ELO;
        info.playerAccountLevel = Account.AccountLevel;
        info.bringDiceID = Player.GetNowActiveDiceModelID();
        // Looks up the skin for the hero of the deck assigned above, so the deck has to come
        // first.
        info.charModelID = Player.GetNowActiveCharSkinID(info.playerDeck.CharacterCardId);
        info.SetWonderSkin(Player.GetWonderSkinInUse());
    }
}
