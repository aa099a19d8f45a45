using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Asks a decision maker what the current player of a running battle should do, and shows the answer without playing it. Battles carry one when
/// <c>AI_TEST_IS_ON</c> is set; F2 asks it.
/// </summary>
public sealed class AIBehaviorProducer : Component
{
    /// <summary>The personality used when the current player is no AI; an unknown one plays as well as it can.</summary>
    public string aiPersonalityID = "";
    public bool useOverrideDecisionMaker;
    public string customDecisionMakerClassName = AI_ClassExcelManager.DefaultClassName;

    [NotCopied] private PlayerBase? lastOwnPlayer;

    protected override void OnFrame()
    {
        if (Object.World.Input.WentDown(Key.F2) && Object.GetComponent<BattleHost>() is { } host) GetMoveSuggestion(host.Controller).Forget();
    }

    public async Task GetMoveSuggestion(BattleController controller)
    {
        if (controller.runtimeModel.getCurrentPlayer() is not { } player) return;
        var key = player.info.isAI && player.info.playerAccountId.Split('_') is [_, var id, ..] ? id : aiPersonalityID;
        var row = AI_PersonalityExcelManager.Instance.GetDataByID(key);
        var className = useOverrideDecisionMaker
            ? customDecisionMakerClassName
            : row?.DecisionMakerClassName(EAICardUsageLimit.Rank4) ?? AI_ClassExcelManager.DefaultClassName;
        if (ClassByName.Make<AbstractAIDecisionMakerBaseClass>(className) is not { } decisionMaker) return;
        decisionMaker.Init(row is null ? AIPlayerData.OfBot() : new AIPlayerDataPlusDeck(key, ignoreExcelLv: false, shouldShuffle: true).aiData);

        var seat = new BattleInputExecutorBase();
        seat.SetData(player, controller);
        lastOwnPlayer = player;
        await decisionMaker.DecideActionFunction(player, seat, CallBackAIDO);
    }

    public void CallBackAIDO(PlayerInputActionBase pia)
    {
        var text = "我想做\n" + pia.GetPIALog();
        if (pia is UseCardPIAction { useCardInput: var input } && lastOwnPlayer is { } player)
            text += (input.isFromDeck ? player.cardControl : player.slotDeck).allCards.GetValueOrDefault(input.controlIndex);
        Screens.PopupDirectly<TwoButtonScalablePopUpPanel>()!.SetText(Text.Escape(text));
    }
}
