namespace ZarnGame.MiniMaxAI;

/// <summary>Continues a copy of a battle. Every action runs synchronously, and the controller itself answers all prompts.</summary>
public sealed class AISimulateBattleController : BattleController
{
    /// <summary>What players build when they may choose.</summary>
    public EWonderType preferWonder = EWonderType.MissileBase;

    public AISimulateBattleController(BattleController copyController)
    {
        battleSetting = copyController.battleSetting;
        dataModel = copyController.dataModel.CopyForAI();
        OnBrokenStep = static (action, exception) => throw new AISimulateException($"{action}: {exception.Message}");
    }

    public override void EnqueuePlayerInputActionInside(PlayerInputActionBase pia) => EnqueuePlayerInputAction(pia);

    /// <summary>Keeps the dice values that the search put into the action.</summary>
    public override GameOPResultCode EnqueuePlayerInputAction(PlayerInputActionBase pia)
    {
        if (dataModel.modelState == EBattleModelState.AcceptInputAction) dataModel.modelState = EBattleModelState.WaitingSystemAction;
        if (pia is not RollDicePIAction) pia.DetermineRandomValue(this);
        pia.ExecuteAction(this);
        return GameOPResultCode.Success;
    }

    public override bool EnqueueDisplayAction(DisplayActionBase da)
    {
        var stops = base.EnqueueDisplayAction(da);
        // A simulated battle has no display.
        displayActionQueue.Clear();
        if (da.isInterruptAction && !IsEnding)
            foreach (var answer in da is SelectBuildWonderDA offer ? [BuildWonder(offer)] : MakeAnswers().ToList()) EnqueuePlayerInputAction(answer);
        return stops;
    }

    /// <summary>Builds whenever the player has more than the wonder costs.</summary>
    private ConstructWonderPIAction BuildWonder(SelectBuildWonderDA offer)
    {
        int player = offer.controllerPlayerIndex, level = offer.originLevel + 1;
        var builds = offer.allowWonderType.Count > 0
            && WonderActionGetter.Instance.GetCostOfLevelUpWonder(level) < dataModel.players[player].currentMana;
        var type = !builds ? EWonderType.Empty
            : offer.allowWonderType.Contains(preferWonder) ? preferWonder
            : RandomGenerator.GetRandomOneElementFromList(offer.allowWonderType);
        return new(player, offer.targetWonderIndex, type, builds ? level : offer.originLevel, !builds, "", manaNotEnoughToBuild: false);
    }
}
