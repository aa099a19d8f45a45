using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// All accounts by player key. Its columns are <c>name</c> (in lower case), <c>elo</c>, <c>is_computer</c>, <c>last_seen</c> (the last login or
/// logout) and those of the <see cref="IAccountColumns"/>.
/// </summary>
public sealed class AccountTable : RecordTable<string, Account>
{
    private const int FirstStartingSet = 1;
    private const int NoRoom = -1;

    public AccountTable() : base("accounts")
    {
        Index("name", static account => account.Player.AccountName.ToLowerInvariant());
        Index("elo", static account => account.Player.ELO);
        Index("is_computer", static account => account.IsComputer);
        Index("last_seen", static account => account.Player.lastLoginOrLogoutTime);
    }

    /// <summary>Stores a new account with a key of eight digits, the first starting set and what the <see cref="IAccountCreatedHook"/>s add.</summary>
    public Account Create(bool isComputer = false)
    {
        string key;
        do
            key = RandomGenerator.nextInt(10_000_000, 100_000_000).ToString();
        while (Peek(key) != null);

        var definitions = GameDefinitions.Instance;
        var account = Put(key, new Account { IsComputer = isComputer });
        // The shared operations read the owner's key from the login record.
        account.Data.loginData = new LoginData { PlayerKey = key };
        account.Data.playerSetting = new PlayerSettingDBEntity(key);
        account.Data.playerDBEntity = new PlayerDBEntity
        {
            PlayerKey = key,
            AccountName = definitions.DEFAULT_ACCOUNT_NAME + key[^3..],
            SelfIntroduction = definitions.DEFAULT_SELF_INTRODUCTION,
            IsFirstTimeToChangeName = true,
            AccountLevel = 1,
            PortraitID = definitions.GetFirstCharacter_New(FirstStartingSet),
            RoomID = NoRoom,
            registerTime = Now,
        };
        // Players of tutorial type 0 go straight to the lobby once they have this flag.
        account.Data.SetFlag(PlayerData.FirstBattle, "1");
        new SelectStartCardAndDeckGOP(FirstStartingSet).execute(account.Data);
        foreach (var hook in Server.All<IAccountCreatedHook>()) hook.OnAccountCreated(account);
        return account;
    }

    /// <summary>The data that the account's own client gets: a copy, completed by the <see cref="IPlayerDataHook"/>s.</summary>
    public PlayerData PlayerDataOf(Account account)
    {
        var view = Serializer.DeepClone(account.Data);
        foreach (var hook in Server.All<IPlayerDataHook>()) hook.AddToPlayerData(account, view);
        return view;
    }

    /// <summary>
    /// What others see of a player in lists, with the current status; <c>null</c> for an unknown key. It shares records, so clone it to store it.
    /// </summary>
    public SmallPlayerData? SmallDataOf(string key)
    {
        if (Peek(key) is not { } account) return null;
        var view = new SmallPlayerData { playerKey = key, tinyData = PublicProfile.InBrief(account.Player) };
        view.SetStatus(Server.Presence.StatusOf(key));
        foreach (var hook in Server.All<ISmallDataHook>()) hook.AddToSmallData(account, view);
        return view;
    }

    /// <summary>By key; unknown keys are left out.</summary>
    public Dictionary<string, SmallPlayerData> SmallDataOf(IEnumerable<string> keys) =>
        keys.Distinct().Select(key => SmallDataOf(key)).OfType<SmallPlayerData>().ToDictionary(static view => view.playerKey);

    internal override void CreateSchema()
    {
        foreach (var (name, valueOf) in Server.All<IAccountColumns>().SelectMany(static source => source.AccountColumns))
            Index(name, valueOf);
        base.CreateSchema();
    }
}
