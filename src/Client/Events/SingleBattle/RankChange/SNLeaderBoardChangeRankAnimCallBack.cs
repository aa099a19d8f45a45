using Engine;

namespace ZarnGame.Client;

/// <summary>Passes the move's clip on to its <see cref="RankChangePopup"/>.</summary>
public class SNLeaderBoardChangeRankAnimCallBack : Component
{
    /// <summary>Driven by the clip, from 0 to 1.</summary>
    public float moveShare;

    private RankChangePopup Popup => Object.GetComponentInParent<RankChangePopup>(includeInactive: true)!;

    public void AfterChangeRank() => Popup.AfterChangeRank();

    protected override void OnEnabled() => moveShare = 0;

    protected override void OnLateFrame() => Popup.ShowMove(moveShare);
}
