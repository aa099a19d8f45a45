using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>An intro that covers the board while a battle is set up. The set-up display actions fill it, start it and wait for its end.</summary>
public abstract class PreBattlePopupBase : UIPopupBase
{
    private const float StartSoundDelay = 0.7f;
    private const float LongestShow = 15;

    [Part] public SceneObject blackPanel = null!;
    [Part] public SceneObject bigBlackPanel = null!;
    [Part] public UIShakingEffect shakingEffect = null!;

    /// <summary>The tokens that clip events animate: 0 is the local player's, 1 the opponent's.</summary>
    [NotCopied] protected readonly Dictionary<int, BattleCharacter> characterDic = [];

    [field: NotCopied]
    public bool isAnimOver { get; private set; }

    public override bool AutoHideByBlackBackground => false;

    public override bool HasOwnSounds => true;

    public abstract void SetArena(ClientBattleControllerBase controller);

    public abstract void InitPlayerData(BattleCharacter character, bool isSelf, bool isFirst);

    public virtual void FadeIn() => Animator!.SetTrigger("FadeIn");

    /// <summary>Plays the intro and closes it. One that is closed from outside or takes too long counts as over, so the battle always starts.</summary>
    public IEnumerator Play()
    {
        FadeIn();
        var deadline = Clock.GameTime + LongestShow;
        yield return Wait.Until(() => this == null || isAnimOver || !IsOpen || Clock.GameTime > deadline);
        OverlapUIManager.Instance.ClosePopupDirectly(GetType());
    }

    public override void OnPress_SmartphonePrev() { }

    public override void OnShow()
    {
        ShowBackdrops(true);
        isAnimOver = false;
        AudioManager.Instance.PlaySound("PreBattleStart", StartSoundDelay);
    }

    public override void OnHide()
    {
        ShowBackdrops(false);
        StopAllRoutines();
        characterDic.Clear();
    }

    public void Anim_PlayerEnter(int side)
    {
        if (characterDic.GetValueOrDefault(side) is { } character) DisplayerHandler.Instance.SetEffect(TriggerEvent.PlayerEnter, character.Transform.Position);
    }

    public void BattleCharacter_Attack(int side)
    {
        if (characterDic.GetValueOrDefault(side) is { } character) character.Attack(null, null);
    }

    /// <summary>Clip event: shakes until the "ShakeEffectEnd" event of the named clip.</summary>
    public void ShakeEffectStart(string clipName)
    {
        var events = Animator!.Clips.FirstOrDefault(clip => clip.Name == clipName)?.Events ?? [];
        shakingEffect.StartShaking(TimeOf(nameof(ShakeEffectEnd)) - TimeOf(nameof(ShakeEffectStart)));

        float TimeOf(string call) => events.LastOrDefault(clipEvent => clipEvent.Call == call)?.Time ?? 0;
    }

    public void ShakeEffectEnd() => shakingEffect.StopShaking();

    /// <summary>Clip event at the end of the intro.</summary>
    public void ClosePopup() => isAnimOver = true;

    protected void ShowBackdrops(bool shown) => blackPanel.Active = bigBlackPanel.Active = shown;
}
