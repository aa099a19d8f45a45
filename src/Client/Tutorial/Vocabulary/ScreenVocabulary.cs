/*
 * Tells the tutorial which screens are shown, and lets it open screens, switch objects and run the
 * functions of an object. Conditions read the screen manager directly. Actions on objects find
 * their target through the runtime's current leaf, and those that open screens first turn a class
 * name into a type. When the target or type isn't found, the action does nothing.
 */
using Engine;
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

/// <summary>The screens, and the objects of the current leaf.</summary>
internal sealed class ScreenVocabulary : TutorialVocabulary
{
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [CurrentUI] = _ => Screens.GetTopUIType()?.Name,
        [CurrentPanel] = _ => NameOf(Screens.currentPanel),
        [CurrentPopup] = _ => NameOf(Screens.currentPopup),
        [CurrentBar] = _ => NameOf(Screens.currentBar),
        [Current_Panel_State] = _ => Screens.currentPanel is { } panel ? panel.tutorailPanelState : null,
        [Current_Popup_State] = _ => Screens.currentPopup is { } popup ? popup.popupState : null,
    };

    /// <summary>
    /// Parameters that don't parse are treated differently: SetTimeScale falls back to 1, while
    /// SetObjectActive changes nothing.
    /// </summary>
    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [None] = _ => { },
        [FinishCurrentLeaf] = With(() => TutorialRuntimeManager.instance, runtime => runtime.ForceToFinishLeaf()),
        [RunSubFunction] = action =>
        {
            if (Target(action) is not { } target || target.GetComponent<Tutorial_SubFunctionBase>() is not { } function) return;
            function.RunFunctions(action.strParam1, action.strParam2, action.strParam3, action.triggerActions);
        },
        [SetObjectActive] = action => Switch(action, TutorialActions.Boolean(action.strParam1)),
        [EnableSceneObject] = action => Switch(action, isActive: true),
        [DisableSceneObject] = action => Switch(action, isActive: false),
        [SetTimeScale] = action => Clock.TimeScale = TutorialActions.Decimal(action.strParam1) ?? 1,
        [OpenPanel] = action =>
        {
            if (ScreenOf<UIPanelBase>(action) is { } panel) Screens.ShowPanel(panel);
        },
        [OpenPopup] = action =>
        {
            if (ScreenOf<UIPopupBase>(action) is { } popup) Screens.PopupDirectly(popup);
        },
    };

    private static string? NameOf(UIBase? screen) => screen == null ? null : screen.GetType().Name;

    /// <summary>
    /// The type check keeps a class of the wrong kind from reaching the screen manager.
    /// IsSubclassOf is false for T itself, so the name of the base class gives null too.
    /// </summary>
    private static Type? ScreenOf<T>(TutorialActionData action) =>
        ElementClasses.Find(action.strParam1) is { } type && type.IsSubclassOf(typeof(T)) ? type : null;

    /// <summary>
    /// The leaf is looked up at the moment of the call, so there is no target while no leaf is
    /// current.
    /// </summary>
    private static SceneObject? Target(TutorialActionData action) =>
        TutorialRuntimeManager.instance is { currentLeaf: { } leaf } ? leaf.FindObject(action.objParam) : null;

    /// <summary>
    /// A null state means that the text was neither true nor false: "False" switches the target
    /// off, but "off" leaves it as it was.
    /// </summary>
    private static void Switch(TutorialActionData action, bool? isActive)
    {
        if (isActive is { } active && Target(action) is { } target) target.Active = active;
    }
}
