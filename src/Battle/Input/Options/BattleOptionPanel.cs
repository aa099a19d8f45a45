/*
 * Shows the player's battle settings as toggles and stores each change through
 * ClientDataController. OnShow copies the stored values into the controls, and the toggle handlers
 * pass one assignment each to Save. Edge scrolling, step numbers and the simplified aiming mode
 * also act on the running battle at once, through the input panel or the battle controller. The
 * opener sets the hint and the executor before it shows the popup; OnClick_Close drops the
 * executor and marks the hint as seen.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The options of a battle: sound, animations, how cards are aimed, and giving up.</summary>
public partial class BattleOptionPanel : UIPopupBase
{
    private const string s_UIOptionPanel = "UIOptionPanel";

    [Part] public Toggle btn_Music = null!;
    [Part] public Toggle btn_SoundFx = null!;
    [Part] public Toggle btn_UpgradeWonderAuto = null!;
    [Part] public Toggle btn_ZoomIn = null!;
    [Part] public Toggle btn_ShowDestination = null!;
    [Part] public Toggle btn_CastCardDirectly = null!;
    [Part] public Toggle btn_CardDesc = null!;
    [Part] public Toggle btn_ShowEnemyUseCardAnim = null!;
    [Part] public Toggle btn_ShowGridEffectAnim = null!;
    [Part] public SimplifiedCardArea simplifedArea = null!;
    public SceneObject? professionalModeHintPanel;

    /// <summary>The local player's executor; <c>null</c> while the popup is closed.</summary>
    [NotCopied] private OskraBattleInputExecutorBase? inputExecutor;

    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    /// <summary>
    /// Asks whether the panel exists before fetching it, so handlers get null and skip their extra
    /// step when there is none. It is looked up on each use, not kept.
    /// </summary>
    private static BattleInputPanel1? InputPanel =>
        OverlapUIManager.Instance.IsPanelExist<BattleInputPanel1>() ? OverlapUIManager.Instance.GetPanel<BattleInputPanel1>() : null;

    public void SetInput(OskraBattleInputExecutorBase? inputExecutor) => this.inputExecutor = inputExecutor;

    public void SetProfessionalModeHint(bool isShown)
    {
        if (professionalModeHintPanel != null) professionalModeHintPanel.Active = isShown;
    }

    public override void OnShow()
    {
        base.OnShow();
        btn_Music.IsOn = Settings.music_on;
        btn_SoundFx.IsOn = Settings.soundFx_on;
        btn_UpgradeWonderAuto.IsOn = Settings.autoUpgradeWonder;
        btn_ZoomIn.IsOn = Settings.useFatFinger;
        btn_ShowDestination.IsOn = Settings.showDestination;
        btn_CastCardDirectly.IsOn = Settings.castCardDirectly;
        btn_CardDesc.IsOn = Settings.cardDescComplicated;
        btn_ShowEnemyUseCardAnim.IsOn = Settings.showEnemyUseCardAnim;
        btn_ShowGridEffectAnim.IsOn = Settings.showGridEffectAnim;
        simplifedArea.SetData(Settings.castCardSimplified);
        // These two help to drag cards, which only scripted battles ask for.
        var isDragging = ClientBattleControllerBase.Instance is { CastsByDragging: true };
        // The parents are switched, not the toggles, so whatever shares a parent with a toggle
        // comes and goes with it. Without a battle the pattern is false, and the simplified area
        // is shown instead.
        btn_ZoomIn.Transform.Parent!.Object.Active = btn_CastCardDirectly.Transform.Parent!.Object.Active = isDragging;
        simplifedArea.Object.Active = !isDragging;
        RefreshConcedeButton();
    }

    public void OnClick_Close()
    {
        inputExecutor = null;
        // Closing counts as having seen the hint: the input panel clears its flag, so the next
        // opening passes false to SetProfessionalModeHint.
        if (InputPanel is { } panel) panel.HideProfessionalHint();
        OverlapUIManager.Instance.ClosePopupDirectly<BattleOptionPanel>();
    }

    public override void OnPress_SmartphonePrev() => OnClick_Close();

    public void OnClick_Music(bool isOn) => Save(settings => settings.music_on = isOn);

    public void OnClick_SoundFx(bool isOn) => Save(settings => settings.soundFx_on = isOn);

    public void OnClick_AutoUpgradeWonder(bool isOn) => Save(settings => settings.autoUpgradeWonder = isOn);

    public void OnClick_ZoomIn(bool isOn)
    {
        // The view changes at once; the stored value is what the input panel applies when it sets
        // up its options.
        if (InputPanel is { } panel) panel.OnClick_FatFinger(isOn);
        Save(settings => settings.useFatFinger = isOn);
    }

    public void OnClick_ShowDestination(bool isOn)
    {
        // Stored before the battle is looked up, so the choice is kept even when there is no
        // battle whose step numbers could change.
        Save(settings => settings.showDestination = isOn);
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        if (isOn) battle.CreateStepNumbers();
        else battle.DeleteStepNumbers();
    }

    public void OnClick_AutoCastCard(bool isOn) => Save(settings => settings.castCardDirectly = isOn);

    public void OnClick_CardDesc(bool isOn) => Save(settings => settings.cardDescComplicated = isOn);

    public void OnClick_ShowEnemyUseCardAnim(bool isOn) => Save(settings => settings.showEnemyUseCardAnim = isOn);

    public void OnClick_ShowGridEffectAnim(bool isOn) => Save(settings => settings.showGridEffectAnim = isOn);

    public void OnClick_CastCardSimplified(int index)
    {
        // The area returns the mode now in force. Index 1 gives LittleSimplified; an index of 3 or
        // more changes nothing, and the mode already chosen is applied and stored again.
        var mode = simplifedArea.OnClick_SingleButton(index);
        ClientBattleControllerBase.Instance?.SetSimplifiedMode(mode);
        Save(settings => settings.castCardSimplified = mode);
    }

    private static void Save(Action<ClientLocalData> change) => ClientDataController.Instance.ChangeSettings(change);
}
