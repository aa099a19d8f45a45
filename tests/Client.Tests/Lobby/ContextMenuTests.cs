/*
 * Checks which entries the menu about another player offers and when they react. The constructor
 * sets up a headless host, the game world and a canvas, with no TestGame. Each test then fills the
 * records of the player and of the other one, and Live lists the entries that SubPanelManager
 * calls clickable. StateOf is given only the other player, so own must be the very object that the
 * client's controller holds.
 */
using Engine;
using static ZarnGame.Client.SubMenuButtonType;
using static ZarnGame.UnionTitle;

namespace ZarnGame;

public sealed class ContextMenuTests : IDisposable
{
    /// <summary>
    /// A field initializer runs before the constructor's body, so the host exists when the game
    /// world is entered.
    /// </summary>
    private readonly HeadlessHost host = new();
    private readonly PlayerData own;
    private readonly SmallPlayerData other = new() { playerKey = "other", tinyData = new() };

    public ContextMenuTests()
    {
        GameWorld.Enter();
        InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        own = ClientDataController.Instance.fromServerData.playerData;
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(Leader, Co_leader, true, "Promote Demote")]
    [InlineData(Co_leader, Elder, true, "Promote Demote")]
    [InlineData(Co_leader, Member, true, "Promote Kick")]
    [InlineData(Co_leader, Co_leader, true, "")]
    [InlineData(Elder, Member, true, "Kick")]
    [InlineData(Member, Member, true, "")]
    [InlineData(Leader, Member, false, "")]
    public void UnionEntriesFollowBothTitles(UnionTitle ownTitle, UnionTitle title, bool isSameUnion, string expected)
    {
        // The unions are told apart by key: the player is in 1, and the other is in 1 or 2. For a
        // leader and a member of different unions nothing may be left.
        own.playerUnion!.unionDB = new() { UnionKey = 1 };
        own.unionMemberData = new() { memberDBEntity = new() { Title = ownTitle } };
        other.unionDBEntity = new() { UnionKey = isSameUnion ? 1 : 2 };
        other.memberDBEntity = new() { Title = title };

        Assert.Equal(expected, Live(Promote, Demote, Kick));
    }

    [Theory]
    [InlineData(true, PeerCurrentStatus.Online, "Battle Chat")]
    [InlineData(true, PeerCurrentStatus.InBattle, "WatchBattle Chat")]
    [InlineData(false, PeerCurrentStatus.InFriendFight, "AddFriend")]
    public void FriendEntriesFollowTheStatus(bool isFriend, PeerCurrentStatus status, string expected)
    {
        // Being listed under the other's key is what makes a friend; otherwise the entry is simply
        // absent.
        if (isFriend) own.friendStatus![other.playerKey] = other;
        other.SetStatus(status);

        Assert.Equal(expected, Live(AddFriend, SubMenuButtonType.Battle, WatchBattle, Chat));
    }

    [Fact]
    public void TheMenuStaysOnScreenAndAGreyEntryComesAliveWhileItIsOpen()
    {
        own.friendStatus![other.playerKey] = other;
        other.SetStatus(PeerCurrentStatus.Online);
        // The last invitation is 3 seconds old here, about 3.5 at the first click, which must do
        // nothing, and about 5.5 at the second, which must count.
        ClientDataController.Instance.clientLocalData.lastInviteTime = TimeControl.GetNowTime().AddSeconds(-3);
        var clicks = 0;
        var entry = SubPanelManager.Instance.GetButtonStruct(SubMenuButtonType.Battle, other, overrideCallBack: _ => clicks++)!;
        ClickPlayerSubPanel.Open([entry], host.At(1915, 1078));
        host.Wait(0.5);

        host.Click("Battle");
        host.Wait(2);
        Assert.Equal(0, clicks);

        host.Click("Battle");
        host.Wait(0.5);
        // The click was counted once, and it closed the menu.
        Assert.Equal((1, false), (clicks, host.IsShown("Battle")));
    }

    [Fact]
    public void AFriendCanBeInvitedAgainAfterTheClockWasSetBack()
    {
        own.friendStatus![other.playerKey] = other;
        other.SetStatus(PeerCurrentStatus.Online);
        ClientDataController.Instance.clientLocalData.lastInviteTime = TimeControl.GetNowTime();
        Assert.Equal("", Live(SubMenuButtonType.Battle));
        // The last invitation now lies an hour in the future. That must not keep the entry grey
        // until the clock has caught up.
        TimeControl.SetServerDatetime(TimeControl.GetNowTime().AddHours(-1));
        Assert.Equal("Battle", Live(SubMenuButtonType.Battle));
    }

    /// <summary>
    /// Keeps the order of the arguments, which the expected strings must follow: a co-leader
    /// looking at a member gets "Promote Kick" from Promote, Demote, Kick. With no live entry the
    /// result is empty.
    /// </summary>
    private string Live(params SubMenuButtonType[] types) =>
        string.Join(' ', types.Where(type => SubPanelManager.StateOf(type, other) == ShowButtonEnum.Interatable));
}
