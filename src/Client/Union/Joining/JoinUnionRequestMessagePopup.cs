/*
 * Collects the message for an application to a union and sends it. Init has to set the union's key
 * before the popup is used, because OnClick_Send reads it from there.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player writes a few words with their application.</summary>
public class JoinUnionRequestMessagePopup : UIPopupBase
{
    [Part] public Text unionNameText = null!;
    [Part] public InputField messagefield = null!;

    [NotCopied] private int unionKey;

    public void Init(int unionKey, string unionName)
    {
        this.unionKey = unionKey;
        unionNameText.Content = unionName;
        messagefield.Limit = GameDefinitions.Instance.MAX_UNION_REQUEST_MESSAGE_LETTERS;
        // Overwrites what was typed for the union before, as the popup can be filled repeatedly.
        messagefield.Value = UnionTexts.Of("UIJoinUnionRequestMessage", "DefaultMessage");
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        messagefield.Focus();
    }

    public void OnClick_Send()
    {
        // Enter and the button both end here, and once the popup is closed a second call sends
        // nothing.
        if (!IsOpen) return;
        ConnectionController.Instance.SendJoinUnionRequest(unionKey, messagefield.Value, isInvited: false, inviterKey: "");
        OnClick_Close();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<JoinUnionRequestMessagePopup>();

    protected override void OnCreated() => messagefield.EditEnded.Add(_ =>
    {
        if (messagefield.EndedBy == EditEnd.Enter) OnClick_Send();
    });
}
