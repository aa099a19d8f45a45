using Engine;

namespace ZarnGame.Client;

/// <summary>Asks for a name in the lobby, for players of the earlier tutorials. The request's handler closes it.</summary>
public class NewPlayerEnterNamePanel : UIPopupBase
{
    [Part] public NameEntry NamePanel = null!;

    private bool isSendingRequest;

    public override bool AutoHideByBlackBackground => false;

    public void SetData(string currentName)
    {
        isSendingRequest = false;
        NamePanel.Init(Player.playerDBEntity!.IsFirstTimeToChangeName ? "" : currentName);
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        NamePanel.inputField.Focus();
    }

    public void Onclick_YesButton()
    {
        if (isSendingRequest) return;
        var name = NamePanel.inputField.Value.Trim();
        // A name that the client itself refuses gets no answer.
        isSendingRequest = new PlayerChangeNameGOP(name).check(Player).IsGeneralSuccsess();
        ConnectionController.Instance.SendChangePlayerNameRequest(name, isTutorial: true, FirstChangeNameCallBack);
    }

    public override void OnPress_SmartphonePrev() { }

    private void SetTutorialState(int state) => popupState = state;

    private void FirstChangeNameCallBack(ChangePlayerNameResponse response) => isSendingRequest = false;
}
