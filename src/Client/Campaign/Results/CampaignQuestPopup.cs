using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>What the popups before and after a campaign battle share: a line for each quest, and the steps that their clips call.</summary>
public abstract class CampaignQuestPopup : UIPopupBase
{
    protected const float ReadingSeconds = 1;

    [Part] public SingleBattleMissionObject subMissionTemplate = null!;
    [NotCopied] public readonly List<SingleBattleMissionObject> missions = [];
    [NotCopied] public bool isAnimOver;

    public override bool AutoHideByBlackBackground => false;

    public void StartAnim()
    {
        container!.Active = true;
        isAnimOver = false;
        Animator!.SetTrigger("FadeIn");
    }

    public void FadeIn_Off() => StartRoutine(Reading());

    public virtual void AnimOff() => isAnimOver = true;

    protected void ShowQuests(List<InCampaignQuestBase> quests) =>
        missions.Fill(subMissionTemplate, quests, static (line, quest) => line.SetDataAtPreBattle(quest));

    /// <summary>What happens between the fade-in and the fade-out.</summary>
    protected virtual IEnumerator Reading()
    {
        yield return Wait.Seconds(ReadingSeconds);
        Animator!.SetTrigger("FadeOut");
    }
}
