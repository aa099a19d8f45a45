/*
 * Reports TF0001 where a null operator is applied to an expression whose type is, or derives from,
 * a class EngineObject in a namespace Engine. Initialize registers one callback for each of the
 * three operators. Each callback picks the operand that its operator tests for null and passes it
 * to Check, which asks the semantic model for the type. Nothing is stored between calls, which the
 * concurrent execution enabled here relies on.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyzers;

/// <summary>
/// A destroyed engine object compares equal to null, but the operators <c>?.</c>, <c>??</c> and <c>??=</c>
/// look only at the reference. They are refused on everything that derives from <c>Engine.EngineObject</c>.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class AbsentObjectAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "TF0001",
        "Null operator on an engine object",
        "'{0}' sees destroyed engine objects as present; compare with == null or ask Exists()",
        "Correctness",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(CheckConditionalAccess, SyntaxKind.ConditionalAccessExpression);
        context.RegisterSyntaxNodeAction(CheckCoalesce, SyntaxKind.CoalesceExpression);
        context.RegisterSyntaxNodeAction(CheckCoalesceAssignment, SyntaxKind.CoalesceAssignmentExpression);
    }

    private static void CheckConditionalAccess(SyntaxNodeAnalysisContext context)
    {
        var node = (ConditionalAccessExpressionSyntax)context.Node;
        Check(context, node.Expression, node.OperatorToken, "?.");
    }

    private static void CheckCoalesce(SyntaxNodeAnalysisContext context)
    {
        var node = (BinaryExpressionSyntax)context.Node;
        Check(context, node.Left, node.OperatorToken, "??");
    }

    private static void CheckCoalesceAssignment(SyntaxNodeAnalysisContext context)
    {
        var node = (AssignmentExpressionSyntax)context.Node;
        Check(context, node.Left, node.OperatorToken, "??=");
    }

    private static void Check(SyntaxNodeAnalysisContext context, ExpressionSyntax operand, SyntaxToken at, string name)
    {
        if (IsEngineObject(context.SemanticModel.GetTypeInfo(operand, context.CancellationToken).Type))
        {
            // The operator token is marked, not the whole expression, so in a chain such as
            // a?.b?.c each operator gets its own place.
            context.ReportDiagnostic(Diagnostic.Create(Rule, at.GetLocation(), name));
        }
    }

    private static bool IsEngineObject(ITypeSymbol? type)
    {
        // A type parameter has no base type to walk up, so its constraints decide. With T : U and
        // U : EngineObject, the call for T recurses into U and from there into the class.
        if (type is ITypeParameterSymbol parameter)
        {
            foreach (var constraint in parameter.ConstraintTypes)
            {
                if (IsEngineObject(constraint)) return true;
            }
            return false;
        }
        // The walk starts at the type itself, so EngineObject counts too. It ends at null, which
        // comes at once for an interface or an operand without a type.
        for (var t = type; t != null; t = t.BaseType)
        {
            if (t.Name == "EngineObject" && t.ContainingNamespace?.Name == "Engine") return true;
        }
        return false;
    }
}
