namespace ZarnGame.Client;

/// <summary>Describes the wonder that the first parameter names, beside its tile on the presentation of a new arena.</summary>
public class Tutorial_SetWonderInfo : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        var screens = Screens;
        if (WonderExcelManager.Instance.GetDataByID(param1) is not { } wonder) return;
        var (arena, description) = (screens.GetPopup<ArenaLevelUpInfoPanel>(), screens.GetPopup<WonderInfoInArenaInfoPanel>());
        description.Init(wonder, arena.SetCanQuit);
        if (arena.FindWonderTile(wonder) is not { } tile) return;
        description.SetHighLightAndLinePosition(tile.Object.Rect);
        screens.PopupDirectly<WonderInfoInArenaInfoPanel>(showWithTransparentPanel: true);
    }
}
