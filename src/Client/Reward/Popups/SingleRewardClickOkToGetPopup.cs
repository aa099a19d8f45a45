namespace ZarnGame.Client;

/// <summary>Announces a chest that the player has received, and opens it when the popup has closed.</summary>
public class SingleRewardClickOkToGetPopup : SingleRewardPopup
{
    public void SetSingleReward(ChestDBEntity chest) => SetSingleReward(chest, () =>
    {
        if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(img_chest.Transform.Position);
        ConnectionController.Instance.SendOpenChestRequest(chest.Key);
    });
}
