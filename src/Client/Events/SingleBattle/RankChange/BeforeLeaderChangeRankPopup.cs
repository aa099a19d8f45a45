/*
 * Stays open for 1.2 seconds, then closes and passes the action given to Set to the closing call,
 * so that what was announced can follow. A back press takes the same way out before the time is
 * up.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Announces a rank change for a moment, and closes by itself.</summary>
public class BeforeLeaderChangeRankPopup : UIPopupBase
{
    private const float Seconds = 1.2f;

    [NotCopied] private Action? afterHide;

    public override bool AutoHideByBlackBackground => false;

    public void Set(Action? action) => afterHide = action;

    public override void OnShowOver()
    {
        base.OnShowOver();
        runningCoroutines.Add(StartRoutine(Waiting()));

        IEnumerator Waiting()
        {
            yield return Wait.Seconds(Seconds);
            OnPress_SmartphonePrev();
        }
    }

    /// <summary>
    /// GetType makes a derived popup close under its own type.
    /// </summary>
    public override void OnPress_SmartphonePrev() => Screens.ClosePopupDirectly(GetType(), afterHide);
}

public class BeforeLeaderChangeRankDownPopup : BeforeLeaderChangeRankPopup;

public class BeforeLeaderChangeRankUpPopup : BeforeLeaderChangeRankPopup;
