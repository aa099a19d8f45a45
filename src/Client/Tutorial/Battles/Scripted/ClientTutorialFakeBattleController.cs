namespace ZarnGame.Client;

/// <summary>
/// A short battle on this device against an opponent who only walks, for accounts that began with an earlier tutorial. Its first throws are
/// preset, one die counts, and a lesson may allow the player only one input at a time.
/// </summary>
public abstract partial class ClientTutorialFakeBattleController : ClientLocalBattleController, IForcingBattle
{
    public const int RollDiceStep = 200;
    public const int NoActionStep = 999;

    private readonly Dictionary<int, ForcePIAction> forcePIAcionDic = [];
    private int currentForceActionID = -1;

    public static ClientTutorialFakeBattleController? SpecificInstance => Instance as ClientTutorialFakeBattleController;

    public bool GetIsForceAction { get; private set; } = true;
    public bool SetIsForceAction { set => GetIsForceAction = value; }
    public int SetCurrentForceActionID { set => currentForceActionID = value; }
    public ForcePIAction? CurrentForceAction => forcePIAcionDic.GetValueOrDefault(currentForceActionID);

    public override bool IS_TUTORIAL_BATTLE => true;

    /// <summary>Without a tree nobody would ever allow a throw.</summary>
    public override bool CastsByDragging => TutorialRuntimeManager.HasTree;

    public override ActionState MakeDraggingState(BattleInputPanel1 panel) => new TutorialActionState(panel);

    /// <summary>The player's seat.</summary>
    public virtual int selfID => 1;

    /// <summary>The type of the chest that a win shows.</summary>
    public virtual string ChestType => GameDefinitions.Instance.TUTORIAL_FINISH_CHEST_TYPE;

    /// <summary>The account's flag that a win earns.</summary>
    public virtual string WinFlag => PlayerData.FirstBattle;

    protected int botID => 1 - selfID;
    protected abstract int OpponentLife { get; }

    /// <summary>The throws of the first rounds.</summary>
    protected abstract (int[] Opponent, int[] Own) DicePresets { get; }

    /// <summary>What the player fights with, at the lowest levels; <c>null</c> keeps their deck and levels.</summary>
    protected virtual List<int>? FixedCards => null;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Tutorial;

    public override EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.Tutorial;

    public virtual BattleSetting SetFakePlayerBaseInfo(int deckKey)
    {
        var account = Player.playerDBEntity!;
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, account.ArenaLV, EArenaType.Standard);
        BattleBridgeController.SitDown(setting, selfID, deckKey);
        var (own, bot) = (setting.playerInfoList[selfID], setting.playerInfoList[botID]);
        if (FixedCards is { } cards)
        {
            own.playerDeck.StoreCardList(cards);
            own.playerCardsLevelTable = [];
        }
        bot.SetFakeChar(GameDefinitions.Instance.TUTORIAL_OPPONENT_CHAR_ID);

        // The opponent's cards need levels too, and the player may not own them.
        foreach (var card in BaseCardExcelManager.Instance.GetList())
            own.playerCardsLevelTable.TryAdd(card.id, CardRarityExcelManager.Instance.GetDataByRarity(card.rarityType)?.minLevel ?? 1);
        bot.playerCardsLevelTable = own.playerCardsLevelTable;
        bot.elo = own.elo;
        bot.playerAccountLevel = own.playerAccountLevel;
        bot.forceMaxLife = OpponentLife;
        bot.wrapperForGrowthLv = new();
        BattleBridgeController.NamePlayers(setting, selfID);
        return setting;
    }

    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        forcePIAcionDic.Clear();
        AddOneForceAction(RollDiceStep, ETutorialPIAType.RollDice);
        AddOneForceAction(NoActionStep, ETutorialPIAType.NoAction);
        SetForceActionList();
    }

    public override GameOPResultCode CheckForcePIAction(PlayerInputActionBase pia) =>
        GetIsForceAction && pia.playerIndex == selfID && CurrentForceAction?.Check(pia, dataModel.getCurrentPlayer()) is { } refusal
        && !refusal.IsGeneralSuccsess() && !IsAimedAtTargetsSlot(pia, refusal) ? refusal : base.CheckForcePIAction(pia);

    public override bool EnqueueDisplayAction(DisplayActionBase da)
    {
        if (da is RollDiceDA { diceList: [var first, ..] } roll && da.GetType() == typeof(RollDiceDA))
        {
            var presets = dataModel.currentPlayerIndex == selfID ? DicePresets.Own : DicePresets.Opponent;
            roll.diceList = [dataModel.turnCount <= presets.Length ? presets[dataModel.turnCount - 1] : first];
        }
        return base.EnqueueDisplayAction(da);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <summary>Adds the steps of this battle to the two that all have. Their slots are where the opponent's presets end on the first board.</summary>
    protected virtual void SetForceActionList() { }

    protected void AddOneForceAction(
        int actionID, ETutorialPIAType piaType, int cardID = -1, bool isFromDeck = false, (int X, int Y)? slot = null, int targetPlayerID = -1) =>
        forcePIAcionDic.Add(actionID, new()
        {
            piaType = piaType, cardID = cardID, isFromDeck = isFromDeck,
            targetSlotX = slot?.X ?? -1, targetSlotY = slot?.Y ?? -1, targetPlayerID = targetPlayerID,
        });
}
