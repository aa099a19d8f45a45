/*
 * Lets the player tick as many receivers as they own copies of one item, and sends one copy to
 * each. SetData has to run before a tick or a share, because both read the item it stores. The
 * base class keeps the ticks and calls Candidates, MaySelectAnother and Share; the answer goes to
 * Finish.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Sends one gift from the backpack to each chosen friend or union mate.</summary>
public class SendShareGiftPopup : ChooseFriendsPopup
{
    private const string Category = "PlayerItemDescCategory";

    [Part] private Text countText = null!;

    [NotCopied] private PlayerItemExcelEntity playerItemExcel = null!;

    protected override EFriendPrefabType RowType => EFriendPrefabType.SendShareGift;

    /// <summary>
    /// Looked up at each use, so it follows the player's current count; an item with no entry
    /// counts as 0.
    /// </summary>
    private int Owned => Player.playerItems.GetValueOrDefault(playerItemExcel.itemID)?.itemNum ?? 0;

    public void SetData(PlayerItemExcelEntity item)
    {
        playerItemExcel = item;
        itemImage.Sprite = StaticDataGetter.LoadConsumableImg(item.itemImage);
        itemText.Content = item.itemIntro;
        countText.Content = Counts.Times(Owned);
        messageInputField.Propose(FriendTexts.Get(FriendTexts.Panel, "GiftMessage"));
    }

    /// <summary>
    /// Friends come first, then union mates by key. The player and mates who are already friends
    /// are left out, so that nobody is listed twice; without a union only friends remain.
    /// </summary>
    protected override IEnumerable<SmallPlayerData> Candidates() => Player.GetFriends().Concat(
        from member in Player.playerUnion?.unionMembers ?? []
        where member.Key != Player.playerDBEntity!.PlayerKey && !Player.IsFriend(member.Key)
        orderby member.Key
        select new SmallPlayerData { playerKey = member.Key, tinyData = member.Value.memberTinyData, unionDBEntity = Player.playerUnion!.unionDB });

    /// <summary>
    /// Asked before the new key is added: with 3 owned, a third tick passes at 2 &lt; 3, and a
    /// fourth is refused with a toast.
    /// </summary>
    protected override bool MaySelectAnother()
    {
        if (selectedKeys.Count >= Owned) FriendTexts.Toast(Category, "CountLimit");
        return selectedKeys.Count < Owned;
    }

    protected override void Share(List<string> receiverKeys, string message) =>
        new UserSendShareGiftRequestResponseHandler(playerItemExcel.itemID, message, receiverKeys, response =>
        {
            Finish(response.Result, Category, "SharedSuccess");
            if (Screens.FindLoaded(nameof(BackPackPopup)) is BackPackPopup { IsOpen: true } backpack) backpack.LoadConsumableData();
        }).Send();
}
