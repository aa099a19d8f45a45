using Engine;

namespace ZarnGame.Battle;

// From the scene's template to the first action.
public partial class ClientBattleControllerBase
{
    /// <summary>Made to go on with a battle that this device had left.</summary>
    public bool isReconnectController;

    /// <summary>For scenes that show what comes after the versus screen.</summary>
    public bool SkipsIntro { get; init; }

    /// <summary>The versus screen while it is open, else <c>null</c>.</summary>
    public PreBattlePopupBase? Intro =>
        IntroType is { } type && OverlapUIManager.Instance.FindLoaded(type.Name) is PreBattlePopupBase { IsOpen: true } intro ? intro : null;

    /// <summary>The popup that covers the board while it is set up; <c>null</c> for none.</summary>
    protected virtual Type? IntroType => battleSetting.playerInfoList.Count == 2 ? typeof(PreBattlePopupNew) : typeof(PreBattlePopupNew_Multi);

    public override void Init()
    {
        base.Init();
        container.Active = true;
        host.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleOthers);
        transMapSlots.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleMapSlot);
        transQuibSlotMark.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleMapSlot);
        transBattlePlane.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleFloor);
        transBackground.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleBackground);
        InitScenery();
        SetSimplifiedMode(ClientDataController.Instance.clientLocalData.castCardSimplified);
        ClearObjects();
        if (transQuibSlotMark.Object.GetComponentInChildren<QuibSlotController>() is { } marks) marks.Init();
        InitInputObjects();
        SetIsMirrorMode();
    }

    public override void StartGame()
    {
        // The opening's steps are there before the board has been built.
        CutHelperManager.Instance.InitDatas().Forget();
        // Before the first action, whose handler fills it.
        if (!isReconnectController && !SkipsIntro && IntroType is { } intro) OverlapUIManager.Instance.PopupDirectly(intro, showWithTransparentPanel: true);
        DrawInputPanel(Intro == null);
        base.StartGame();
        PlayMusic();
        if (!isReconnectController) ForgetLessons();
    }

    /// <summary>The panel is empty until the players are seated, and would show through the versus screen as that opens.</summary>
    public static void DrawInputPanel(bool isDrawn)
    {
        if (OverlapUIManager.Instance.FindLoaded(nameof(BattleInputPanel1)) is { } panel && panel.Object.GetComponentInChildren<CanvasGroup>() is { } group)
            group.Alpha = isDrawn ? 1 : 0;
    }

    /// <summary>Lessons of this battle begin with their first step.</summary>
    private static void ForgetLessons()
    {
        var (names, flags) = (GameDefinitions.Instance, ClientDataController.Instance.clientLocalData.tempFlagTable);
        flags[names.TUTORIAL_BATTLE_FLAG_NAME] = names.TUTORIAL_BATTLE_FLAG_DEFAULT_VALUE;
        if (flags.ContainsKey(names.TUTORIAL_NOW_FLAG_NAME)) flags[names.TUTORIAL_NOW_FLAG_NAME] = names.TUTORIAL_NOW_FLAG_DEFAULT_VALUE;
    }

    protected virtual bool PlaysMusic => true;

    /// <summary>Called at every turn: the board's music gives way to a tenser piece for the last rounds.</summary>
    public void PlayMusic()
    {
        if (!PlaysMusic) return;
        var settings = GameDefinitions.Instance;
        var isLate = MaxRound - runtimeModel.turnCount < settings.SHOW_TURN_REMINDER_FOR_LAST_N_TURNS;
        AudioManager.Instance.PlayBattleMusic(isLate ? settings.MUSIC_LAST_ROUNDS_STRING : GetAudioName());
    }

    /// <summary>Each action is shown by the handler of its exact class.</summary>
    public override void InitHandler()
    {
        handlerTable = new(HandlerCatalog.Make(typeof(ClientDAHandlerBase<>)));
        UseHandlers(typeof(ClientDAHandlerBase_SpecialEffect<>));
    }

    /// <summary>Lets the handlers of a family show their actions instead of the usual ones.</summary>
    protected void UseHandlers(Type family)
    {
        foreach (var (action, handler) in HandlerCatalog.Make(family)) handlerTable[action] = handler;
    }

    public override List<DisplayActionBase> GetAfterPlayerInitDA() => [new InBattleCutDA()];

    public virtual void SetSimplifiedMode(EBattelControlSimplifiedMode mode) => simplifiedMode = mode;

    /// <summary>Mirrors the board for every seat but the first.</summary>
    public virtual void SetIsMirrorMode()
    {
        if (playerInputs.Any(static seat => seat.Key != 0 && seat.Value.isSelf)) m_IS_MIRROR_MODE = true;
        transBattlePlane.sprite.FlipX = m_IS_MIRROR_MODE;
    }

    /// <summary>Empty when the board has no music of its own.</summary>
    public virtual string GetAudioName() => ArenaSettingExcelManager.Instance.GetDataByID(battleSetting.GetMapId(GetMapConnectionType()))?.audioName ?? "";
}
