/*
 * Makes its container visible and hides itself in the same call that reports the end of the show
 * animation, with no wait in between.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A reminder that leaves as soon as it has appeared.</summary>
public class ReminderCutInPanel : CharacterCutIn
{
    [Part] public Text reminderText = null!;
    [Part] public Image icon = null!;
    public int showTime = 1;

    public void Show(int reminderId) => container!.Active = true;

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        Hide();
    }

    public IEnumerator ExtendShowTime()
    {
        yield return Wait.Seconds(showTime);
    }
}
