using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The card's name and the pieces that a level-up took, as a full bar that runs empty.</summary>
[NeedsRect]
public class LevelUpCard_Progress : Component
{
    [Part] public CanvasGroup canvasGroup = null!;
    [Part] public Image scrollImage = null!;
    [Part] public Text pieceText = null!;
    [Part] public SceneObject arrowImage = null!;
    [Part] public Text nameText = null!;
    public float animationTime = 0.5f;

    /// <summary>Called when the bar has run empty, unless that was skipped.</summary>
    [NotCopied] public Action? CallBack;

    [NotCopied] private int number;

    private Animator anim => GetComponent<Animator>()!;

    public void Init(int number, CardDBEntity card) => Init(number, card.cardExcel!.cardName);

    public void Init(int number, string name)
    {
        this.number = number;
        Object.Active = true;
        nameText.Content = name;
        canvasGroup.Alpha = 0;
        scrollImage.Sprite = StaticDataGetter.LoadScrollBarImage("Green");
        ShowLeft(1);
    }

    public void StartMoveAnim() => anim.SetTrigger("Move");

    public void StartFade() => anim.SetTrigger("Fade");

    /// <summary>The fade-in animation calls it.</summary>
    public void FadeInFinish() => StartRoutine(CountDown());

    public void AnimQuickEnd()
    {
        StopAllRoutines();
        ShowLeft(0);
        anim.Play("Idle", 1);
    }

    private IEnumerator CountDown()
    {
        for (float time = 0; time < animationTime;)
        {
            time = Math.Min(time + Clock.FrameTime, animationTime);
            ShowLeft(1 - time / animationTime);
            yield return Wait.FixedStep;
        }
        CallBack?.Invoke();
    }

    private void ShowLeft(float share)
    {
        scrollImage.FillAmount = share;
        arrowImage.Active = share > 0;
        pieceText.Content = $"{(int)(share * number)}/{number}";
    }
}
