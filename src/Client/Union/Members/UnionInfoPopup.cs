using Engine;

namespace ZarnGame.Client;

/// <summary>Any union with its members, and the way to join it.</summary>
public class UnionInfoPopup : UIPopupBase
{
    [Part] public UnionOverview overview = null!;
    [Part] public SceneObject joinButton = null!;
    [Part] public SceneObject requestJoinButton = null!;

    [NotCopied] private UnionDBEntity? union;

    /// <summary><c>null</c> unless it was opened from an invitation.</summary>
    [NotCopied] private string? inviterKey;

    /// <summary>-1 before the first union.</summary>
    public int CurrentUnionKey => union?.UnionKey ?? -1;

    /// <param name="inviterKey">The member whose invitation is shown. It offers to join whatever the union's rule is.</param>
    public static void Open(UnionData unionData, string? inviterKey = null)
    {
        Screens.GetPopup<UnionInfoPopup>().Init(unionData, inviterKey);
        Screens.PopupDirectly<UnionInfoPopup>();
    }

    /// <summary>Only the player's own union sends its changes.</summary>
    public static void FollowOwnUnion()
    {
        if (Screens.FindLoaded(nameof(UnionInfoPopup)) is UnionInfoPopup { IsOpen: true } popup && popup.CurrentUnionKey == Player.UnionKey)
            popup.Refill(UnionPanel.unionData);
    }

    public void Init(UnionData unionData, string? inviterKey)
    {
        this.inviterKey = inviterKey;
        overview.StartFromTop();
        Refill(unionData);
    }

    public void Refill(UnionData unionData)
    {
        union = unionData.unionDB!;
        bool isOwn = union.UnionKey == UnionPanel.unionData.unionDB?.UnionKey, isInvite = inviterKey is not null;
        overview.SetData(unionData, showsMemberButtons: isOwn && !isInvite);
        joinButton.Active = !isOwn && (isInvite || union.JoinType == (int)UnionJoinType.AcceptAll);
        requestJoinButton.Active = !isOwn && !isInvite && union.JoinType == (int)UnionJoinType.NeedAdmission;
    }

    public override void OnComeback() => FollowOwnUnion();

    public void OnClick_Join() => ConnectionController.Instance.SendJoinUnionRequest(CurrentUnionKey, "", inviterKey is not null, inviterKey ?? "", answer =>
    {
        if (answer.Result.IsGeneralSuccsess()) OnClick_Close();
    });

    public void OnClick_RequestJoin()
    {
        Screens.GetPopup<JoinUnionRequestMessagePopup>().Init(CurrentUnionKey, UnionTexts.Read(union!.Name));
        Screens.PopupDirectly<JoinUnionRequestMessagePopup>();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<UnionInfoPopup>();
}
