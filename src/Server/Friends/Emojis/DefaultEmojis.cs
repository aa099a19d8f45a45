namespace ZarnGame.Server;

/// <summary>Gives every account the default emojis, and puts them into its loadout if it had none of them.</summary>
internal sealed class DefaultEmojis : ServerService, IAccountCreatedHook, ILoginHook
{
    public void OnAccountCreated(Account account)
    {
        var (owned, loadout) = (account.Data.playerEmoji ??= [], account.Data.playerUsingEmoji ??= []);
        var fillsLoadout = loadout.Count == 0;
        foreach (var id in MotionEmojiExcelManager.Instance.GetDefaultEmojiIds())
        {
            var isNew = owned.TryAdd(id, new EmojiDBEntity { PlayerKey = account.Key, EmojiID = id, isGet = true });
            if (isNew && fillsLoadout && loadout.Count < GameDefinitions.Instance.MAX_EMOJI_COUNT)
                loadout[loadout.Count] = new UsingEmojiDBEntity(account.Key, loadout.Count, id);
        }
    }

    /// <summary>For accounts that are older than an emoji's row.</summary>
    public void OnLoggedIn(Account account) => OnAccountCreated(account);
}
