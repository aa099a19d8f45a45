/*
 * Separates two signals: the flash needs a finished mission, while the hint also appears for a new
 * one. The button also lends its frame step to the quest feature, whose clock is checked on every
 * frame.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's quest button. It glows while something can be collected.</summary>
public class ButtonAnimationComponent_Quest : ButtonAnimationComponent_WithLevel
{
    [Part] public SceneObject questButtonFlash = null!;

    public void SetQuestEffects(bool haveFinishMission, bool haveNewMission, int count)
    {
        questButtonFlash.Active = haveFinishMission;
        ShowHint(haveFinishMission || haveNewMission, count);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        LobbyFeatures.Get<QuestFeature>().WatchClock();
    }
}
