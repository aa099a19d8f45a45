/*
 * Shows the quest chest and how far mission points have filled its bar. SetData sets the bar at
 * once, while DelaySetData starts the routine Filling, which waits DelayTime and then moves the
 * bar over PlayTime. MainQuestPanel takes both times from the points' flight, if there is one,
 * before it calls DelaySetData. Both ways end in ShowProgress, which also switches the chest's
 * look.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The quest chest, with the bar that mission points fill.</summary>
public class MissionChestButton : QuestButtonBase
{
    [Part] public Image chestImage = null!;
    [Part] public Text chestName = null!;
    [Part] public Text chestHint = null!;
    [Part] public NotFilledImgProgressBarPanel progressBar = null!;
    [Part] public Animator anim = null!;

    /// <summary>Seconds from <see cref="DelaySetData"/> until the bar starts to move.</summary>
    public float DelayTime = 0.6f;
    public float PlayTime = 1;

    [NotCopied] private PlayerMissionDBEntity? mission;
    [NotCopied] private bool isAnimPlayed;
    [NotCopied] private Routine? cor_DelaySetData;

    public void SetData(PlayerMissionDBEntity mission, Action buttonAction)
    {
        this.mission = mission;
        this.buttonAction = buttonAction;
        QuestLook.ShowChest(mission, chestImage, chestName);
        ShowProgress(mission.GetProgress(Player), mission.GetRequrieProgress());
    }

    /// <summary>Moves the bar to the player's points, timed to meet their flight.</summary>
    public void DelaySetData(FinalRewardData? reward)
    {
        if (reward is null || mission is null) return;
        StopDelaySetData();
        cor_DelaySetData = StartRoutine(Filling(mission.GetProgress(Player), mission.GetRequrieProgress()));
    }

    public void StopDelaySetData() => cor_DelaySetData?.Stop();

    public override void SetBgImage(bool canCollect)
    {
        base.SetBgImage(canCollect);
        chestHint.Content = canCollect ? Localizer.GetLocalization("UIMainChest", "Open") : QuestLook.Text("ChestHint");
        if (canCollect && !isAnimPlayed && anim.IsActiveAndEnabled) anim.SetTrigger("Hop");
        // Remembered so that Hop isn't triggered again on each frame of a fill; falling below the
        // goal rearms it.
        isAnimPlayed = canCollect;
    }

    private IEnumerator Filling(int end, int required)
    {
        yield return Wait.Seconds(DelayTime);
        var start = (float)progressBar.numerator;
        // With start 10, end 20 and PlayTime 1, the bar stands at 12.5 after 0.25 seconds. A
        // PlayTime of 0 skips the loop, and with it the division.
        for (var time = 0f; time < PlayTime; time += Clock.FrameTime)
        {
            ShowProgress(float.Lerp(start, end, time / PlayTime), required);
            yield return null;
        }
        // The loop stops short of the end value, so the exact one is set here.
        ShowProgress(end, required);
    }

    private void ShowProgress(float points, int required)
    {
        progressBar.UpdateBar(points, required);
        SetBgImage(points >= required);
    }
}
