namespace ZarnGame.Client;

/// <summary>The only input of an arena preview: the board, without players.</summary>
public class InitArenaInfoPIAction : PlayerInputActionBase
{
    public override bool IsServerSendOnly => true;

    public override bool getNextWhenReplay => true;

    public override EBattleModelState AllowBreakState => EBattleModelState.Start;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        controller.initModels();
        var map = controller.battleSetting.mapData!;
        HideDrawnEffects(map);
        controller.EnqueueDisplayAction(new InitMapDA(map));
        return GameOPResultCode.Success;
    }

    /// <summary>Every battle draws its own effects, so those that were drawn for the preview would mislead the player.</summary>
    private static void HideDrawnEffects(FullMapData map)
    {
        foreach (var drawn in map.originListData.Select(static slot => slot.slotEffect).OfType<MapSlotEffect_PreEffect>())
            drawn.realEffect = new MapSlotEffect_PreEffect();
    }
}
