/*
 * Shows the prologue's text and, once the user confirms, fires a missile at each place in
 * MissilePos. OnShow resets the popup, and the end of its show animation starts Revealing, which
 * brings up the OK button when the text is complete. OnClick_OK closes the popup and starts Salvo.
 * Each explosion shakes the screen and calls AfterMissileDel, through which the battle's opening
 * learns of the strike.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Tells how the story begins, and then drops a salvo of missiles on the board.</summary>
public class TutorialProloguePopup : UIPopupBase
{
    private const string missileName = "BasicMissile";

    [Part] public Text txtContent = null!;
    [Part] public SceneObject okBtn = null!;
    public Image? background;

    /// <summary>Slots of the board, in firing order.</summary>
    public List<Vector2> MissilePos = [];

    /// <summary>By missile; those beyond its end are small.</summary>
    public List<bool> UseBigExplosionEffect = [];

    public float missileInterval = 0.2f;
    public bool isShowingWordByWord = true;
    public float wordByWord_interval = TextReveal.StepSeconds;

    /// <summary>Called after each explosion.</summary>
    [NotCopied] public Action? AfterMissileDel;

    /// <summary>
    /// Handed to TextReveal.Play as a delegate, so that a click on the background can change it in
    /// the middle of the reveal.
    /// </summary>
    [NotCopied] private bool isShowingWord;
    /// <summary>
    /// Stays true after the popup has closed, which keeps WillStrike true while the missiles are in
    /// the air; the next OnShow resets it.
    /// </summary>
    [NotCopied] private bool isConfirmed;
    [NotCopied] private Routine? reveal;

    public override bool AutoHideByBlackBackground => false;
    public override bool isImportantDurringBattle => true;

    /// <summary>Whether a missile is still to be expected.</summary>
    public bool WillStrike => MissilePos.Count > 0 && (IsOpen || isConfirmed || Screens.popupQueue.Contains(this));

    public static void ShakeScreen()
    {
        if (World.Current.FindComponent<CameraShake>() is { } camera) camera.StartCameraShake(time: 0.5f, level: 350, fps: 60);
    }

    public override void OnShow()
    {
        base.OnShow();
        txtContent.Content = "";
        okBtn.Active = false;
        isConfirmed = false;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        ReplayWordByWord();
    }

    public void ReplayWordByWord()
    {
        // Stops an earlier reveal, so that two routines do not write to the same text.
        StopRoutine(reveal);
        reveal = StartRoutine(Revealing());
    }

    public void OnClick_BG() => isShowingWord = false;

    public void OnClick_OK()
    {
        // Keeps a second click from starting a second salvo.
        if (isConfirmed) return;
        isConfirmed = true;
        // The salvo runs as a routine of the battle, not of the popup that is being closed.
        // Without a battle instance nothing is fired.
        Screens.ClosePopupDirectly<TutorialProloguePopup>(() => ClientBattleControllerBase.Instance?.StartRoutine(Salvo()));
    }

    public override void OnPress_SmartphonePrev()
    {
        // The button is active only once the text is complete, so an early press ends the
        // word-by-word display and a later one confirms.
        if (okBtn.Active) OnClick_OK();
        else OnClick_BG();
    }

    private IEnumerator Revealing()
    {
        var text = Localizer.GetLocalization("TutorialPrologue", "content");
        isShowingWord = isShowingWordByWord;
        okBtn.Active = false;
        if (background != null) background.Object.Active = true;
        yield return TextReveal.Play(txtContent, text, () => isShowingWord, wordByWord_interval);
        isShowingWord = false;
        okBtn.Active = true;
        if (background != null) background.Object.Active = false;
        ShakeScreen();
    }

    private IEnumerator Salvo()
    {
        foreach (var (index, place) in MissilePos.Index())
        {
            // An index beyond the list gives false: three places with the single entry true make
            // one big explosion and two small ones.
            var boom = UseBigExplosionEffect.ElementAtOrDefault(index) ? TriggerEvent.BigBoom : TriggerEvent.SmallBoom;
            // If no missile effect can be made, no onFinish will come from it, so the explosion
            // follows at once and AfterMissileDel is still called.
            if (DisplayerHandler.Instance.SetEffect(missileName, place, onFinish: () => Explode(boom, place)) == null) Explode(boom, place);
            AudioManager.Instance.PlaySound(TriggerEvent.DropDown);
            // The next missile starts after this interval whether or not the last one has landed,
            // so several can be in flight together.
            yield return Wait.Seconds(missileInterval);
        }
    }

    private void Explode(TriggerEvent boom, Vector2 place)
    {
        DisplayerHandler.Instance.SetEffect(boom, place);
        ShakeScreen();
        AfterMissileDel?.Invoke();
    }
}
