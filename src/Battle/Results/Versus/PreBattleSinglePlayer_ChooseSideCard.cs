using Engine;

namespace ZarnGame.Battle;

/// <summary>A card that spins between "first" and "second" and stops on the player's place in the turn order.</summary>
[NeedsRect]
public class PreBattleSinglePlayer_ChooseSideCard : Component
{
    /// <summary>The card slows down after one round more than this.</summary>
    public int LoopTime = 10;

    [NotCopied] private Action? animFinishCallBack;
    [NotCopied] private int nowLoopTime;
    [NotCopied] private bool isFirst;

    private Animator anim => GetComponent<Animator>()!;

    public void Init(bool isFirst, Action onFinish)
    {
        nowLoopTime = 0;
        this.isFirst = isFirst;
        animFinishCallBack = onFinish;
        Object.Active = false;
    }

    public void Show()
    {
        Object.Active = true;
        // Half a turn apart, so that the two players' cards never show the same side.
        anim.Play("Spin", isFirst ? 0.5f : 0);
    }

    public void RotateOneRound()
    {
        if (++nowLoopTime > LoopTime) anim.SetTrigger(isFirst ? "SlowDownFirst" : "SlowDownSecond");
    }

    public void ShowFinish() => animFinishCallBack?.Invoke();
}
