/*
 * Runs EditPlayerDecoDeckGOP with the requested edit on the sender's own data and answers with its
 * result.
 */
namespace ZarnGame.Server;

public sealed class EditPlayerDecoDeckHandler : RequestHandler<EditPlayerDecoDeckRequest, EditPlayerDecoDeckResponse>
{
    protected override GameOPResultCode Handle(EditPlayerDecoDeckRequest request, EditPlayerDecoDeckResponse response, Account sender) =>
        new EditPlayerDecoDeckGOP(request.editData).execute(sender.Data);
}
