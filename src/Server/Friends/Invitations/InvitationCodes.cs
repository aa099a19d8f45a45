namespace ZarnGame.Server;

/// <summary>Every account's invitation code, and what follows when somebody enters one.</summary>
public sealed class InvitationCodes() : RecordTable<string, InvitationCodes.Owner>("invitation_codes"), IAccountCreatedHook, ILoginHook
{
    /// <summary>Without the characters that are mistaken for each other.</summary>
    private const string Alphabet = "23456789ABCDEFGHJKLMNPQRSTUVWXYZ";
    private const string OwnerMail = "InvitationCodeOwnerReward";

    /// <summary>Notes who has entered whose code, and rewards the owner. The newcomer's own reward is up to the caller.</summary>
    /// <returns>The code's owner; <c>null</c> for an unknown code.</returns>
    public Account? Enter(string code, Account newcomer)
    {
        if (Peek(code) is not { } found) return null;
        var owner = Accounts[found.PlayerKey];
        (newcomer.Data.invitationCodeList ??= []).Add(owner.Key);
        Redeem(newcomer, owner);
        Introduce(newcomer, owner);
        return owner;
    }

    /// <summary>Records the relationship, and moves the owner's reward track on.</summary>
    public void Redeem(Account newcomer, Account owner)
    {
        var relationships = Get<Relationships>();
        var key = relationships.NextKey();
        relationships.Put(key, new() { Key = key, Player_Key = newcomer.Key, CodeOwner_Key = owner.Key });
        new IncreaseMissionChainProgressGOP(EMissionChainType.InvitationCode, 1).execute(owner.Data);
        Server.Send(owner.Key, new InputInvitationCodeEvent(GameOPResultCode.Success));
    }

    /// <summary>
    /// Rewards the owner, and offers them the newcomer as a friend. Who enters a code before choosing a name is introduced once they have one.
    /// </summary>
    public void Introduce(Account newcomer, Account owner)
    {
        if (newcomer.Player.IsFirstTimeToChangeName)
        {
            Get<Nameless>().Put(newcomer.Key, new Owner { PlayerKey = owner.Key });
            return;
        }
        RewardOwner(newcomer, owner);
        // The code counts even if the two are friends already.
        Get<FriendInvitations>().Invite(newcomer, owner);
    }

    /// <summary>To be called when a player has chosen their first name.</summary>
    public void OnNamed(Account newcomer)
    {
        if (Get<Nameless>().Peek(newcomer.Key) is not { } code) return;
        Get<Nameless>().Remove(newcomer.Key);
        Introduce(newcomer, Accounts[code.PlayerKey]);
    }

    /// <summary>Notes the newcomer, and mails the owner a reward, up to a limit for each arena level of the newcomers.</summary>
    public void RewardOwner(Account newcomer, Account owner)
    {
        (owner.Data.invitationCodeList ??= []).Add(newcomer.Key);
        var (counts, level, limit) = (Get<RewardCounts>(), newcomer.Player.ArenaLV, GameDefinitions.Instance.INVITATION_REWARD_MAX);
        var key = $"{owner.Key} {level}";
        var counted = counts.Find(key) ?? counts.Put(key, new() { PlayerKey = owner.Key, ArenaLv = level });
        if (counted.Count < limit)
        {
            counted.AddRewardCount();
            Get<PostOffice>().Send(owner.Key, OwnerMail, null, newcomer.Player.AccountName);
        }
        Server.Send(owner.Key, new SendInvitationMailRewardEvent(GameOPResultCode.Success, null, newcomer.Key, $"{level}", $"{limit - counted.Count}"));
    }

    public void OnAccountCreated(Account account)
    {
        // A source of its own, so that codes don't shift the server's other draws.
        var random = new SeededRandom(int.Parse(account.Key));
        string code;
        do
            code = string.Concat(Enumerable.Range(0, InputInvitationCodeGOP.CodeLength).Select(_ => Alphabet[random.Next(Alphabet.Length)]));
        while (Peek(code) != null);
        Put(account.Player.invitationCode = code, new Owner { PlayerKey = account.Key });
    }

    /// <summary>For accounts that are older than the codes.</summary>
    public void OnLoggedIn(Account account)
    {
        if (account.Player.invitationCode == "") OnAccountCreated(account);
    }

    [ProtoBuf.ProtoContract]
    public sealed class Owner
    {
        [ProtoBuf.ProtoMember(1)] public string PlayerKey { get; set; } = "";
    }

    /// <summary>The owner of the code that a player without a name has entered, by that player's key.</summary>
    private sealed class Nameless() : RecordTable<string, Owner>("nameless_newcomers");

    private sealed class Relationships() : RecordTable<int, InvitationCodeRelationshipDBEntity>("invitation_code_relationship");

    private sealed class RewardCounts() : RecordTable<string, InvitationCodeRewardCountDBEntity>("invitation_code_reward_count");
}
