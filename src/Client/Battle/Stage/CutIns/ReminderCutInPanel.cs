using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>Something that the player should think of. It goes as soon as it has come.</summary>
public class ReminderCutInPanel : UICutInBase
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
