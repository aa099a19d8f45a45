namespace ZarnGame.Server;

/// <summary>An opponent without account, as replays show them, becomes a computer account of that name and a friend.</summary>
public sealed class SendAddAIFriendHandler : RequestHandler<SendAddAIFriendRequest, SendAddAIFriendResponse>
{
    protected override GameOPResultCode Handle(SendAddAIFriendRequest request, SendAddAIFriendResponse response, Account sender)
    {
        var (id, name) = (request.aiID ?? "", request.aiName ?? "");
        // A personality's account id is a prefix, an underscore and its own id.
        if (id.Length > AIFriendTable.LongestId || AI_PersonalityExcelManager.Instance.GetDataByID(id[(id.IndexOf('_') + 1)..]) is not { } personality)
            return GameOPResultCode.CantFindPlayerError;
        if (!TypedText.IsVisible(name) || name.Length > GameDefinitions.Instance.MAX_NAME_LENGTH || name.Any(char.IsControl))
            return GameOPResultCode.NameNotValidError;
        // Each invitation makes an account, so their number is limited too.
        if (Get<FriendInvitations>().IsFull(sender) || sender.Data.pendingAIFriend?.Count >= sender.Data.MaxFriendNum)
            return GameOPResultCode.FriendNumMaxError;
        var result = new SendAddAIFriendGOP(id, name).execute(sender.Data);
        if (!result.IsGeneralSuccsess()) return result;

        var friend = Get<ComputerPlayers>().CreateGuest(personality, name);
        var table = Get<AIFriendTable>();
        var key = table.NextKey();
        table.Put(key, new() { Key = key, SendPlayer = sender.Key, ReceiverAIID = personality.personalityID, ReceiveAIName = name, AccountKey = friend.Key });
        Get<Friendships>().Add(sender.Key, friend.Key);
        Get<Friendships>().SendList(sender.Key);
        Get<ComputerFriends>().Greet(friend.Key, sender.Key);
        return result;
    }
}
