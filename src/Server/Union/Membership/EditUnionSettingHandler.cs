/*
 * Replaces the settings of the sender's union after the right to edit, the values and, for a
 * rename, the new name have been checked. The change is then logged and announced.
 */
namespace ZarnGame.Server;

public sealed class EditUnionSettingHandler : RequestHandler<EditUnionSettingRequest, EditUnionSettingResponse>
{
    protected override GameOPResultCode Handle(EditUnionSettingRequest request, EditUnionSettingResponse response, Account sender)
    {
        if (Get<Unions>().Of(sender) is not { } union) return GameOPResultCode.NotUnionMemberError;
        var settings = request.unionDBData ?? new UnionDBEntity();
        // Without a rename the stored name overrides whatever the client sent, so the update below
        // can't change the name unnoticed and the duplicate check can be skipped.
        if (!request.isEditName) settings.Name = union.Settings.Name;
        if (Get<Unions>().Execute(sender, new EditUnionSettingGOP(settings, request.isEditName)) is var allowed and not GameOPResultCode.Success)
            return allowed;
        if (UnionSettingRules.Check(settings) is var checkedSettings and not GameOPResultCode.Success) return checkedSettings;
        if (request.isEditName && (Get<UnionTable>().IsNameTaken(settings.Name, union.Key) || ComputerUnions.IsNameReserved(settings.Name)))
            return GameOPResultCode.DuplicateUnionNameError;

        union.Settings.UpdateSetting(settings);
        Get<UnionLogs>().AddNotice(union, UnionNotice.EditSetting, sender.Player);
        Get<Unions>().Announce(union);
        // Friends are told only of a rename.
        if (request.isEditName) Get<Friendships>().SendToFriendsOf(union.MemberKeys);
        return GameOPResultCode.Success;
    }
}
