using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The raised card's name and its pieces, which run down to those that the level-up leaves.</summary>
[NeedsRect]
public class LevelUpCard_Progress : Component
{
    [Part] public CanvasGroup canvasGroup = null!;
    [Part] public PieceProgressBarPanel bar = null!;
    [Part] public Text nameText = null!;
    public float animationTime = 0.5f;

    /// <summary>Called when the pieces have run down, unless that was skipped.</summary>
    [NotCopied] public Action? CallBack;

    [NotCopied] private int owned;
    [NotCopied] private int spent;

    /// <summary>The pieces for the level after the new one; <c>null</c> if that is the highest.</summary>
    [NotCopied] private int? nextRequirement;

    private Animator anim => GetComponent<Animator>()!;

    /// <param name="card">As it was before the level-up.</param>
    public void Init(CardDBEntity card, int levelsGained)
    {
        var level = card.CardLevel + levelsGained;
        card.GetProgressBarUseParamsToDesireLv(level, out _, out owned, out spent);
        nextRequirement = CardLevelUpExcelManager.Instance.GetNextLevelDataByRarityLv(card.cardExcel!.rarityType, level)?.requireCardPiece;
        Object.Active = true;
        nameText.Content = card.cardExcel.cardName;
        canvasGroup.Alpha = 0;
        bar.UpdateBar(owned, spent, canLevelUp: true);
    }

    public void StartMoveAnim() => anim.SetTrigger("Move");

    public void StartFade() => anim.SetTrigger("Fade");

    /// <summary>The fade-in animation calls it.</summary>
    public void FadeInFinish() => StartRoutine(CountDown());

    public void AnimQuickEnd()
    {
        StopAllRoutines();
        ShowWhatIsLeft();
        anim.Play("Idle", 1);
    }

    private IEnumerator CountDown()
    {
        for (float time = 0; time < animationTime;)
        {
            time = Math.Min(time + Clock.FrameTime, animationTime);
            bar.UpdateBar(owned - (int)(spent * time / animationTime), spent, canLevelUp: false);
            yield return Wait.FixedStep;
        }
        ShowWhatIsLeft();
        CallBack?.Invoke();
    }

    private void ShowWhatIsLeft()
    {
        if (nextRequirement is { } needed) bar.UpdateBar(owned - spent, needed, canLevelUp: owned - spent >= needed);
        else bar.UpdateMaxBar();
    }
}
