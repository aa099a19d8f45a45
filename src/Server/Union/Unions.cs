using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// Finds unions, and shows them to their members and to others. A stored account holds only the key of its union, as
/// <see cref="PlayerData.UnionKey"/>; shared operations that need the rest run through <see cref="Execute"/>.
/// </summary>
public sealed class Unions : ServerService, IPlayerDataHook, ISmallDataHook, IStatusHook
{
    /// <summary>Other features' hooks can rely on the union in the view.</summary>
    public override int Order => -5;

    private UnionTable Table => Get<UnionTable>();

    /// <summary>For reading only; <c>null</c> for an unknown key.</summary>
    public UnionRecord? Peek(int unionKey) => Table.Peek(unionKey) ?? Get<ComputerUnions>().Found(unionKey);

    /// <summary>The union, free to be changed; <c>null</c> for an unknown key.</summary>
    public UnionRecord? Find(int unionKey) => Peek(unionKey) == null ? null : Table[unionKey];

    /// <summary>The player's union for reading only; <c>null</c> if they have none.</summary>
    public UnionRecord? PeekOf(string playerKey) => Accounts.Peek(playerKey) is { } account ? Peek(KeyOf(account)) : null;

    /// <summary>The player's union, free to be changed; <c>null</c> if they have none.</summary>
    public UnionRecord? Of(Account account) => Find(KeyOf(account));

    /// <summary>All unions in key order, for reading only. The first call on a server makes most of the computer accounts.</summary>
    public List<UnionRecord> All()
    {
        Get<ComputerUnions>().FoundAll();
        return Table.PeekAll($"ORDER BY key");
    }

    /// <summary>What strangers see: the record with its current score, and the members.</summary>
    public UnionData PublicViewOf(UnionRecord union)
    {
        var view = SettingsAndMembersOf(union);
        foreach (var member in view.unionMembers.Values) member.memberTinyData = PublicProfile.InBrief(member.memberTinyData!);
        return view;
    }

    /// <summary>What members see. It shares the log and the requests with the stored record, so it is for sending only.</summary>
    public UnionData ViewOf(UnionRecord union)
    {
        var (view, stored) = (SettingsAndMembersOf(union), union.Data);
        view.pendingMember = stored.pendingMember;
        view.unionLogData = stored.unionLogData;
        view.askingCards = stored.askingCards;
        view.donateRecord = stored.donateRecord;
        view.sharedGifts = stored.sharedGifts;
        view.receiveShareGiftRecord = stored.receiveShareGiftRecord;
        foreach (var hook in Server.All<IUnionDataHook>()) hook.AddToUnionData(view);
        return view;
    }

    /// <summary>Sends the whole union to each member who is online.</summary>
    /// <param name="except">A member who learns of the change in another way.</param>
    public void Announce(UnionRecord union, UnionEventType type = UnionEventType.Others, string? except = null)
    {
        UnionData? view = null;
        foreach (var key in union.MemberKeys.Where(key => key != except && Server.Presence.IsOnline(key))) Send(key, view ??= ViewOf(union), type);
    }

    /// <summary>Executes a shared operation on the account together with its union and its membership.</summary>
    public GameOPResultCode Execute(Account account, GameOPBase operation)
    {
        if (Of(account) is not { } union) return operation.execute(account.Data);

        var (data, stored) = (account.Data, account.Data.playerUnion);
        data.playerUnion = union.Data;
        data.unionMemberData = union.Data.unionMembers[account.Key];
        try
        {
            return operation.execute(data);
        }
        finally
        {
            data.playerUnion = stored;
            data.unionMemberData = null;
        }
    }

    public void AddToPlayerData(Account account, PlayerData view)
    {
        if (Peek(KeyOf(account)) is not { } union) return;
        view.playerUnion = Serializer.DeepClone(ViewOf(union));
        view.unionMemberData = view.playerUnion.unionMembers[account.Key];
    }

    public void AddToSmallData(Account account, SmallPlayerData view)
    {
        if (Peek(KeyOf(account)) is not { } union) return;
        view.SetUnionData(union.Settings);
        view.SetMemberData(union.Member(account.Key));
    }

    public void OnStatusChanged(string playerKey, PeerCurrentStatus status)
    {
        if (Table.Peek(Accounts.Peek(playerKey)?.Data.UnionKey ?? 0) is { } union)
            Server.Send(union.MemberKeys, new UpdateUnionMemberStatusEvent(GameOPResultCode.Success, ViewOf(union.Member(playerKey)!)));
    }

    internal void Send(string memberKey, UnionData view, UnionEventType type) =>
        Server.Send(memberKey, new UpdateUnionDataEvent(GameOPResultCode.Success, view, view.unionMembers[memberKey], type));

    private int KeyOf(Account account)
    {
        if (account.IsComputer && account.Data.playerUnion?.hasUnionData != true) Get<ComputerUnions>().FoundHomeOf(account.Key);
        return account.Data.UnionKey;
    }

    private UnionData SettingsAndMembersOf(UnionRecord union)
    {
        var view = new UnionData
        {
            unionDB = Serializer.DeepClone(union.Settings),
            unionMembers = union.Members.ToDictionary(static member => member.MemberKey, ViewOf),
        };
        view.RefreshCumulatedData();
        return view;
    }

    private UnionMemberData ViewOf(UnionMemberDBEntity member) => new()
    {
        memberDBEntity = member,
        memberTinyData = new TinyPlayerData(Accounts.Peek(member.MemberKey)!.Player) { playerStatus = Server.Presence.StatusOf(member.MemberKey) },
    };
}
