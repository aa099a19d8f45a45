/*
 * Lists which constant strings the code passes to parameters with certain names, and from which
 * member. Find first collects the names of methods and classes that have such a parameter, then
 * uses MayMatch to pick argument lists by syntax alone, and binds just those. For each bound
 * argument with a listed parameter name, Constants works out the possible values. The result is
 * lazy, so the work is done while the caller enumerates it.
 */
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace Analyzers;

/// <summary>Finds the constant strings passed to parameters that name content, so that the content check can look each one up.</summary>
internal static class NamedArguments
{
    /// <summary>
    /// Callees and Find both compare parameter names with this set, by exact spelling. A parameter
    /// under another name is not collected until its name is added.
    /// </summary>
    private static readonly HashSet<string> Parameters = ["trigger", "effectName", "animationName", "prefabName", "soundName"];

    /// <returns>Lines of parameter, value and calling member, separated by tabs.</returns>
    public static IEnumerable<string> Find(Compilation compilation, IEnumerable<SyntaxTree> files)
    {
        // Binding is expensive, so only calls whose name could match are bound.
        var ownProjects = compilation.SourceModule.ReferencedAssemblySymbols.Where(assembly => assembly.Name is "Engine" or "Rules" or "Ui" or "Battle" or "Client");
        // Holds bare names without their types, so an unrelated method of the same name gets
        // through. That costs only a binding, since the parameter is checked again below.
        var callees = new HashSet<string>(ownProjects.Append(compilation.Assembly).SelectMany(assembly => Callees(assembly.GlobalNamespace)));
        foreach (var file in files)
        {
            var model = compilation.GetSemanticModel(file);
            foreach (var list in file.GetRoot().DescendantNodes().OfType<ArgumentListSyntax>().Where(list => MayMatch(list, callees)))
            {
                // The operations pair each argument with its parameter, whether it was passed by
                // position or by name. A list that has no operation yields nothing.
                foreach (var argument in model.GetOperation(list.Parent!)?.ChildOperations.OfType<IArgumentOperation>() ?? [])
                {
                    if (argument.Parameter is not { } parameter || !Parameters.Contains(parameter.Name)) continue;
                    // A lambda has no name to report, so the loop climbs out of nested ones to the
                    // member or local function around them.
                    var caller = model.GetEnclosingSymbol(list.SpanStart)!;
                    while (caller is IMethodSymbol { MethodKind: MethodKind.AnonymousFunction }) caller = caller.ContainingSymbol;
                    // One argument can give several lines: c ? "a" : "b" gives two. A local or
                    // field counts with the value in its declaration; later assignments aren't
                    // followed. Of a ?? b only b is examined.
                    foreach (var value in Constants(argument.Value)) yield return $"{parameter.Name}\t{value}\t{caller.ContainingType?.Name}.{caller.Name}";
                }
            }
        }
    }

    /// <summary>
    /// Recurses through namespaces and nested types. A constructor is entered under its class's
    /// name, because that is what stands in a "new" expression.
    /// </summary>
    private static IEnumerable<string> Callees(ISymbol symbol) => symbol switch
    {
        INamespaceOrTypeSymbol container => container.GetMembers().SelectMany(Callees),
        IMethodSymbol method when method.Parameters.Any(parameter => Parameters.Contains(parameter.Name)) =>
            [method.MethodKind == MethodKind.Constructor ? method.ContainingType.Name : method.Name],
        _ => [],
    };

    /// <summary>
    /// Must not be stricter than the binding that follows: a needless match costs time, but a list
    /// refused here is never looked at again.
    /// </summary>
    private static bool MayMatch(ArgumentListSyntax list, HashSet<string> callees) => list.Parent switch
    {
        InvocationExpressionSyntax call => callees.Contains(LastName(call.Expression)),
        ObjectCreationExpressionSyntax creation => callees.Contains(LastName(creation.Type)),
        // "new(...)" and "base(...)" don't name their class.
        _ => list.DescendantNodes().Any(node => node is LiteralExpressionSyntax { Token.Value: string }),
    };

    /// <summary>
    /// Takes the last part, as in Play for a.b.Play(), a?.Play() and Play&lt;T&gt;(). Any other
    /// form of expression gets the empty string, which is no callee's name.
    /// </summary>
    private static string LastName(ExpressionSyntax expression) => expression switch
    {
        MemberAccessExpressionSyntax access => access.Name.Identifier.Text,
        MemberBindingExpressionSyntax binding => binding.Name.Identifier.Text,
        QualifiedNameSyntax qualified => qualified.Right.Identifier.Text,
        SimpleNameSyntax name => name.Identifier.Text,
        _ => "",
    };

    /// <summary>Every constant that the expression can yield. An empty string names nothing.</summary>
    private static IEnumerable<string> Constants(IOperation? value) => value switch
    {
        { ConstantValue.Value: string text } => text.Length > 0 ? [text] : [],
        IConditionalOperation choice => Constants(choice.WhenTrue).Concat(Constants(choice.WhenFalse)),
        ISwitchExpressionOperation choice => choice.Arms.SelectMany(arm => Constants(arm.Value)),
        ICoalesceOperation fallback => Constants(fallback.WhenNull),
        IConversionOperation conversion => Constants(conversion.Operand),
        ILocalReferenceOperation { Local.DeclaringSyntaxReferences: var declared } => declared.Select(reference => reference.GetSyntax())
            .OfType<VariableDeclaratorSyntax>().Where(variable => variable.Initializer != null)
            .SelectMany(variable => Constants(value.SemanticModel!.GetOperation(variable.Initializer!.Value))),
        IFieldReferenceOperation { Field.DeclaringSyntaxReferences: var declared } => declared.Select(reference => reference.GetSyntax())
            .OfType<VariableDeclaratorSyntax>().Select(field => field.Initializer?.Value).OfType<LiteralExpressionSyntax>()
            .Select(literal => literal.Token.Value).OfType<string>().Where(text => text.Length > 0),
        _ => [],
    };
}
