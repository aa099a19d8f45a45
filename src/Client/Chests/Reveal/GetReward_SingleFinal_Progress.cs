namespace ZarnGame.Client;

/// <summary>A piece bar that fades in and then fills.</summary>
public class GetReward_SingleFinal_Progress : GetReward_ProgressBar_Base
{
    public void Init(SingleFinalRewardData reward)
    {
        this.Restart();
        InitText(reward);
        anim!.JumpTo("Start");
    }

    /// <summary>Clip event.</summary>
    public virtual void FadeInFinish() => StartMoving();
}
