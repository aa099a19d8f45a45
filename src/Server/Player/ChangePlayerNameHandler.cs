/*
 * Renames the sender, then lets the invitation codes and presence know; a refused name reaches
 * neither.
 */
namespace ZarnGame.Server;

public sealed class ChangePlayerNameHandler : RequestHandler<ChangePlayerNameRequest, ChangePlayerNameResponse>
{
    protected override GameOPResultCode Handle(ChangePlayerNameRequest request, ChangePlayerNameResponse response, Account sender)
    {
        // A null name passes this check and is left to the operation. Control characters, such as
        // a line break, are refused at any length.
        if (request.nameToChange is { } name && (name.Length > GameDefinitions.Instance.MAX_NAME_LENGTH || name.Any(char.IsControl)))
            return GameOPResultCode.NameNotValidError;
        var result = new PlayerChangeNameGOP(request.nameToChange).execute(sender.Data);
        if (result != GameOPResultCode.Success) return result;
        if (request.skipsFirstBattle) sender.Data.SetFlag(GameDefinitions.Instance.SKIP_BATTLE_TUTORIAL_FLAG, "true");
        Get<InvitationCodes>().OnNamed(sender);
        Server.Presence.AnnounceStatus(sender.Key);
        return result;
    }
}
