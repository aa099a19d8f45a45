/*
 * Opens the bracket of the season that is held, loading it first if needed. While the answer is
 * due, the connecting image stands in for the bracket. If no matches are held after loading, the
 * popup closes with a message.
 */
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>The bracket of a season that has ended.</summary>
public class KnockoutFinalSchedulePopUp : UIPopupBase
{
    [Part] private KO_ScheduleObject scheduleObject = null!;
    [Part] private SceneObject connectingImage = null!;

    /// <summary>The season whose decided bracket has been loaded.</summary>
    [NotCopied] private int prevLoadSeasonKey = -1;

    public override void OnShow()
    {
        base.OnShow();
        scheduleObject.InitOnce();
        // Held matches alone don't suffice: they must belong to the season that was remembered as
        // decided, or they are loaded again.
        var isLoaded = Held is { fightTable.Count: > 0 } held && held.seasonData!.key == prevLoadSeasonKey;
        Display(isLoaded);
        if (isLoaded) return;
        Reload(response =>
        {
            if (this == null) return;
            // An undecided last match leaves -1, so the bracket is still shown now but loaded
            // afresh on the next opening.
            prevLoadSeasonKey = response.clientData?.getMaxFight() is { status: > 0 } ? response.seasonKey : -1;
            if (Held is { fightTable.Count: > 0 })
            {
                Display(isLoaded: true);
                return;
            }
            // The next season has begun, and the old bracket is gone.
            OnClick_ClosePopup();
            ShowMessage("SeasonEnd");
        });
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<KnockoutFinalSchedulePopUp>();

    private void Display(bool isLoaded)
    {
        scheduleObject.Object.Active = isLoaded;
        connectingImage.Active = !isLoaded;
        // Held may be null while nothing is loaded, so the bracket is filled only in the loaded
        // state.
        if (isLoaded) scheduleObject.SetData(Held!);
    }
}
