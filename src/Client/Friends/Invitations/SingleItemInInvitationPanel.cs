/*
 * Draws one step of the invitation track from the flags that InvitationCodePanel works out, and
 * claims the reward when its button is clicked. The step does not change itself after a claim: the
 * panel's UpdateProgressBar calls Init on the steps again.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A step of the invitation track: its reward above the bar, its count below.</summary>
[NeedsRect]
public class SingleItemInInvitationPanel : Component
{
    private const float BigScale = 1.15f;

    [Part] private Transform form = null!;
    [Part] private MissionRewardItem reward = null!;
    [Part] private SceneObject checkMark = null!;
    [Part] private SceneObject receiveButton = null!;
    [Part] private Text requireText = null!;

    /// <param name="big">It is the next to be claimed.</param>
    public void Init(MissionChainExcelEntity tier, bool received, bool big, bool claimable)
    {
        form.LocalScale = Vector3.One * (big ? BigScale : 1);
        checkMark.Active = received;
        receiveButton.Active = claimable;
        requireText.Content = $"{tier.RequireProgress}";
        reward.SetData(RewardContentExcelManager.Instance.GetDataByID(tier.RewardID));
    }

    public void OnClick_Receive()
    {
        // The lobby gets this step's position before the request goes out, so that it is known
        // when the reward arrives.
        if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(form.Position);
        ConnectionController.Instance.SendReceiveMissionChainCurrentReward(EMissionChainType.InvitationCode, static _ =>
        {
            // The player may have left the panel before the answer came, so it is looked up again
            // instead of being kept.
            if (InvitationCodePanel.Shown is { } panel) panel.UpdateProgressBar();
        });
    }
}
