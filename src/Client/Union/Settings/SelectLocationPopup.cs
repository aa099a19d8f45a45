/*
 * Builds one view for each row of the location table and passes the clicked row's id to the
 * callback that InitData was given.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>All locations; a click chooses one and closes the popup.</summary>
public class SelectLocationPopup : UIPopupBase
{
    [Part] public LocationObject locationPattern = null!;

    [NotCopied] private readonly List<LocationObject> locations = [];
    [NotCopied] private Action<int>? callback;

    /// <param name="callback">Gets the chosen location's id.</param>
    public void InitData(Action<int> callback)
    {
        this.callback = callback;
        locations.Fill(locationPattern, LocationExcelManager.Instance.GetList(), (view, row) => view.SetData(row.id, () => OnClick_Location(row.id)));
    }

    public void OnClick_Location(int locationId)
    {
        // Reported before closing, so the choice can't get lost if closing leads to ForgetCaller,
        // which clears the callback.
        callback?.Invoke(locationId);
        OnClick_Close();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<SelectLocationPopup>();

    protected override void ForgetCaller() => callback = null;
}
