/*
 * Shows three stored settings as toggles and writes each change straight back through
 * ClientDataController. OnShow reads the settings anew with each opening, so the toggles match
 * what is stored then.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The options during a replay, and the way to its result.</summary>
public class ReplayOptionPanel : UIPopupBase
{
    [Part] public Toggle btn_Music = null!;
    [Part] public Toggle btn_SoundFx = null!;
    [Part] public Toggle btn_ShowGridEffectAnim = null!;

    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    public override void OnShow()
    {
        base.OnShow();
        btn_Music.IsOn = Settings.music_on;
        btn_SoundFx.IsOn = Settings.soundFx_on;
        btn_ShowGridEffectAnim.IsOn = Settings.showGridEffectAnim;
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<ReplayOptionPanel>();

    public void OnClick_Music(bool isOn) => Change(settings => settings.music_on = isOn);

    public void OnClick_SoundFx(bool isOn) => Change(settings => settings.soundFx_on = isOn);

    public void OnClick_ShowGridEffectAnim(bool isOn) => Change(settings => settings.showGridEffectAnim = isOn);

    /// <summary>
    /// Goes through the panel's own button method, so autoplay stops, the fanfare plays, and
    /// nothing happens once the result is open. ShowBattleResult clears the popups, so there is no
    /// separate close here.
    /// </summary>
    public void OnClick_FinishReplay() => Screens.GetPanel<ReplayInputPanel>().OnClick_FinishReplay();

    private static void Change(Action<ClientLocalData> change) => ClientDataController.Instance.ChangeSettings(change);
}
