/*
 * Adds a row for each allowed flag, then removes the player's surplus rows, so a full list makes
 * room instead of refusing.
 */
namespace ZarnGame.Server;

public sealed class SetPlayerMultiFlagHandler : RequestHandler<SetPlayerMultiFlagRequest, SetPlayerMultiFlagResponse>
{
    protected override GameOPResultCode Handle(SetPlayerMultiFlagRequest request, SetPlayerMultiFlagResponse response, Account sender)
    {
        if (!ClientFlags.Allow(request.flagKeyName, request.flagValue)) return GameOPResultCode.UnknowError;
        var flags = Get<MultiFlagTable>();
        var key = flags.NextKey();
        flags.Put(key, new() { PlayerFlagKey = key, playerKey = sender.Key, flagName = request.flagKeyName, flagValue = request.flagValue }).check();
        // The highest keys come first and OFFSET skips those that stay; LIMIT -1 sets no limit, so
        // the whole rest is removed.
        foreach (var oldest in flags.Keys($"WHERE player = {sender.Key} ORDER BY key DESC LIMIT -1 OFFSET {ClientFlags.MaxPerPlayer}")) flags.Remove(oldest);
        return GameOPResultCode.Success;
    }
}
