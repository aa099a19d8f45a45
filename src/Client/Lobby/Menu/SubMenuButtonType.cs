namespace ZarnGame.Client;

/// <summary>The entries of the context menu. Up to 100 they are green, up to 200 blue, above that red.</summary>
public enum SubMenuButtonType
{
    AddFriend = 1,
    Battle = 2,
    FairBattle = 3,
    WatchBattle = 5,
    RequestCard = 31,
    Knockout_PlayerInfo = 41,
    Knockout_FightInfo = 42,
    Chat = 101,
    Information = 102,
    Guild = 103,
    Promote = 104,
    Demote = 105,
    ShareReplayToGuild = 121,
    ShareReplayToFriend = 122,
    ShareReplayToLink = 123,
    ShareDeckToGuild = 126,
    ShareDeckToFriend = 127,
    ShareDeckToLink = 128,
    CardInfo = 131,
    InviteUnionByNativeShare = 140,
    InviteUnionByChat = 141,
    EditUnionSetting = 151,
    SendUnionMsg = 152,
    Block = 201,
    Unfriend = 202,
    Kick = 203,
    LeaveUnion = 204,
}
