using Engine;

namespace ZarnGame.Client;

/// <summary>An invitation to a union. The union is fetched when the line is shown.</summary>
public class InviteUnionObject : MessageObjectBase
{
    private const float HeightWithoutMessage = 156;

    [Part] public ListedUnionPrefab union = null!;
    [Part] public ButtonAnimationComponent joinButton = null!;
    [Part] public Text statusText = null!;

    [NotCopied] private UnionData? unionData;
    [NotCopied] private int unionKey;
    [NotCopied] private string inviterKey = "";

    /// <summary>The player's own union when the invited one was fetched.</summary>
    [NotCopied] private int ownUnionKey;

    public void UpdateUnion(UnionData data)
    {
        unionData = data;
        ownUnionKey = Player.UnionKey;
        ShowStatus(null);
        union.Init(data, OnClick_GoToUnionInfo);
        RefreshSelf();
    }

    public void UnionNotFound() => ShowStatus("NotFound");

    /// <summary>The invited union is fetched again when the player has joined or left one, which changes its members.</summary>
    public override void RefreshSelf()
    {
        joinButton.SetInteractable(interactable: true, showInteractable: !UnionPanel.unionData.hasUnionData);
        if (unionData is null || ownUnionKey == Player.UnionKey) return;
        ownUnionKey = Player.UnionKey;
        Fetch();
    }

    public void OnClick_Join() => ConnectionController.Instance.SendJoinUnionRequest(unionKey, pendingMessage: "", isInvited: true, inviterKey);

    public void OnClick_GoToUnionInfo() => UnionInfoPopup.Open(unionData!, inviterKey);

    protected override void SubInit(string senderName, string message)
    {
        UrlBuildAndParse.ResolveInviteToUnionURL(message, out int key, out inviterKey, out string remark);
        unionKey = key;
        unionData = null;
        SetMessage(remark, HeightWithoutMessage);
        ShowStatus("Loading");
        Fetch();
    }

    private void Fetch()
    {
        var key = unionKey;
        ChatLookups.Instance.FindUnion(key, found =>
        {
            // The object may show another line by now.
            if (this == null || unionKey != key) return;
            if (found is null) UnionNotFound();
            else UpdateUnion(found);
        });
    }

    private void ShowStatus(string? textId)
    {
        union.Object.Active = joinButton.Object.Active = textId is null;
        statusText.Content = textId is null ? "" : UnionTexts.Of("UIInviteUnionObject", textId);
    }
}
