/*
 * Founds a union for the sender once the unlock, the operation, the settings and the name have
 * passed in that order, then logs it, starts recruiting and returns the new union.
 */
namespace ZarnGame.Server;

public sealed class CreateUnionHandler : RequestHandler<CreateUnionRequest, CreateUnionResponse>
{
    protected override GameOPResultCode Handle(CreateUnionRequest request, CreateUnionResponse response, Account sender)
    {
        // Missing settings become a fresh entity, so the checks below judge its defaults instead
        // of meeting null.
        var settings = request.unionDBData ?? new UnionDBEntity();
        if (!UnionSettingRules.HasUnlockedUnions(sender)) return GameOPResultCode.SystemNotFinishedError;
        if (new CreateUnionGOP(settings).execute(sender.Data) is var paid and not GameOPResultCode.Success) return paid;
        if (UnionSettingRules.Check(settings) is var checkedSettings and not GameOPResultCode.Success) return checkedSettings;
        // A name reserved for a computer union is refused even if the table doesn't hold it.
        if (Get<UnionTable>().IsNameTaken(settings.Name) || ComputerUnions.IsNameReserved(settings.Name)) return GameOPResultCode.DuplicateUnionNameError;

        var union = Get<UnionMembership>().Found(sender, settings);
        Get<UnionLogs>().AddNotice(union, UnionNotice.CreateUnion, sender.Player);
        Get<UnionMates>().StartRecruiting(union);
        response.unionData = Get<Unions>().ViewOf(union);
        return GameOPResultCode.Success;
    }
}
