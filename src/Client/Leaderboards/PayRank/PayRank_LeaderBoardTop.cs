/*
 * Switches between three objects of which one is visible at a time. The popup calls setLoading
 * when it sends a query, then SetEmpty or SetData when the answer is in.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's own place on a payment board: waiting, empty or ranked.</summary>
[NeedsRect]
public class PayRank_LeaderBoardTop : Component
{
    [Part] private SceneObject emptyOB = null!;
    [Part] private PayRankEntryView rankOB = null!;
    [Part] private SceneObject txtLoading = null!;

    public void setLoading() => ShowOnly(txtLoading);

    public void SetEmpty() => ShowOnly(emptyOB);

    public void SetData(LeaderBoard_ToClient_SingleData singleData, string subBoardId)
    {
        ShowOnly(rankOB.Object);
        rankOB.Show(singleData, subBoardId);
    }

    public void SwitchToLocalRank() => rankOB.SwitchToLocalRank();

    /// <summary>
    /// Each object is compared with the requested one, so showing one also hides the other two.
    /// </summary>
    private void ShowOnly(SceneObject state)
    {
        emptyOB.Active = state == emptyOB;
        rankOB.Object.Active = state == rankOB.Object;
        txtLoading.Active = state == txtLoading;
    }
}
