/*
 * Opening the popup empties the old lines, shows the loading image and sends the request after a
 * short wait. OnReceiveResponse then fills the lines, or closes the popup with a message on
 * failure. Lines are kept in titlePanels and reused, and a click on one opens its text in
 * MaintenanceContentPopup.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists the server's maintenances. Every opening asks for them again.</summary>
public class MaintenancePopup : UIPopupBase
{
    private const float LOADING_TIME = 0.3f;

    [Part] public MaintenanceTitlePanel maintenanceTitlePrefab = null!;
    [Part] public Transform gridTrans = null!;
    [Part] public SceneObject loadingImage = null!;
    [Part] public SceneObject noDataObj = null!;

    [NotCopied] private readonly List<MaintenanceTitlePanel> titlePanels = [];

    public override void OnShow() => PrepareToSendRequest(LOADING_TIME);

    public void PrepareToSendRequest(float waitingConnectTime)
    {
        noDataObj.Active = false;
        loadingImage.Active = true;
        titlePanels.ForEach(static line => line.ClearData());
        // Ends a wait that is still running, so that repeated calls within it lead to one request.
        StopAllRoutines();
        StartRoutine(SendAfter(waitingConnectTime));
    }

    public void SendRequest() => new GetMaintenanceListRequestAndResponseHandler(OnReceiveResponse).Send();

    public void OnReceiveResponse(GetMaintenanceListResponse response)
    {
        // The answer can arrive after the popup is gone.
        if (this == null) return;
        if (!response.Result.IsGeneralSuccsess())
        {
            OnClick_ClosePopup();
            Screens.ShowLifeTimeMessage(response.Result.getDisplayString(), 2);
            return;
        }
        var rows = response.maintenanceList ?? [];
        // Lines are added but never removed. With 3 lines and 5 rows two are created; with 3 lines
        // and 1 row the loop below fills the first and clears the other two.
        while (titlePanels.Count < rows.Count)
            titlePanels.Add(SceneObject.Instantiate(maintenanceTitlePrefab.Object, gridTrans).GetComponent<MaintenanceTitlePanel>()!);
        for (var i = 0; i < titlePanels.Count; i++)
        {
            if (i < rows.Count) titlePanels[i].SetData(rows[i], OnClick_LoadContent);
            else titlePanels[i].ClearData();
        }
        noDataObj.Active = rows.Count == 0;
        loadingImage.Active = false;
    }

    public void OnClick_LoadContent(MaintenanceTitlePanel line)
    {
        Screens.GetPopup<MaintenanceContentPopup>().SetData(line.GetData());
        Screens.PopupDirectly<MaintenanceContentPopup>();
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<MaintenancePopup>();

    protected override void ForgetCaller() => StopAllRoutines();

    private IEnumerator SendAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        SendRequest();
    }
}
